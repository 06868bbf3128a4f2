// Plays and saves as fast as possible until the test kills it and checks what the next run finds.
using Brevonet;
using Diorama;
using Saver;
using Testing;

using var session = Headless.Start(dataFolder: args[0]);
App.Step();
Log.ShowInfo = false;
AppSetting.MineGameName = "game";
UserDataPrefs.OnInit();
var progress = DataManagerPool.Instance.AddModel(new ProgressModel(), callInit: true);
Console.WriteLine($"found {progress.Level} {UserDataPrefs.GetInt("level")}");

while (true)
{
    progress.Level++;
    UserDataPrefs.SetInt("level", progress.Level);
    DataManagerPool.Instance.SaveData();
    UserDataPrefs.OnSave();
    Console.WriteLine($"saved {progress.Level}");
}
