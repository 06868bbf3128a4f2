/*
 * Covers the life of a player's account: refused logins, the user record on disk, and the answer
 * of the account server. Messages and platform answers go in at the same points where the device
 * would deliver them, and the results are read from AppUserManager, from Util or from a login
 * procedure that just keeps what it is given.
 */
using VyrSDK;

namespace Brevonet.Tests.Sdk;

public sealed class AccountTests
{
    [Theory]
    [InlineData(1004, true)]
    [InlineData(1005, false)]
    [InlineData(1006, true)]
    [InlineData(1019, true)]
    public void A_refused_login_ends_the_server_copy_also_after_a_new_start_within_the_program(int code, bool isRefused)
    {
        using var game = new TestGame();
        VyrSDKManager.InitSDK();
        // Clearing the events drops the listeners of the first InitSDK, so the second has to
        // register them again, or the error code below would reach nobody.
        MsgDispatcher.ClearEvent();
        VyrSDKManager.InitSDK();
        ILoginProcedure.accountType = AccountType.Tourist;
        MsgDispatcher.SendMessage(GlobalEventType.HttpServerErrorCode, code, "");
        Assert.Equal(!isRefused, AppUserManager.Instance.IsUseServer);
    }

    [Fact]
    public void The_last_player_is_remembered_unless_his_file_and_its_backup_are_damaged()
    {
        using var game = new TestGame();
        // The first of two userId fields wins, a value is split off at its first equals sign, so
        // a=b survives, and the password isn't written to the file.
        Util.SaveLoginUserInfo(Util.ResolveUserInfo("{userId=42, nickName=a=b, userId=43, phone=, password=hush}")!);
        Assert.DoesNotContain("hush", LocalFileCrypt.DecryptString(File.ReadAllBytes(game.FileOf("UserData/LoginUserInfo.txt"))));
        game.Restart();
        var user = Util.ReadLoginUserInfo()!;
        Assert.Equal(("42", "a=b", "", ""), (user.userId, user.nickName, user.phone, user.city));

        File.WriteAllText(game.FileOf("UserData/LoginUserInfo.txt"), "damaged");
        Assert.Equal("42", Util.ReadLoginUserInfo()?.userId);
        // Reading from the backup doesn't repair the first file, so damaging the backup as well
        // leaves nothing to read.
        File.WriteAllText(game.FileOf("UserData/LoginUserInfo.txt.bak"), "damaged");
        Assert.Null(Util.ReadLoginUserInfo());
    }

    /// <summary>
    /// Type and subType together give the game's own type: 2 and 3 become 7. For 5 and 0 the device
    /// id serves as the user id. An empty list gives no type and one error, but still a user.
    /// </summary>
    [Theory]
    [InlineData("""[{"type":2,"subType":3}]""", "7", "42")]
    [InlineData("""[{"type":5,"subType":0}]""", "0", "device")]
    [InlineData("[]", null, "42")]
    public void The_account_server_names_the_player(string accounts, string? type, string id)
    {
        using var game = new TestGame();
        var login = new Login();
        AppUserManager.Instance.LoginProcedure = login;
        AndroidClass.Answer("serverLoginGetUserInfoStatic", () => $$$"""{"accountInfo":{{{accounts}}},"userId":"42","userInfo":{"deviceId":"device"}}""");
        AppUserManager.Instance.serverLoginResultCallBack("""{"type":1}""");

        Assert.Equal((type, id, "device"), (login.User!.type, login.User.userId, login.User.deviceId));
        Assert.Equal(type is null ? 1 : 0, game.TakeErrors().Count);
    }

    private sealed class Login : ILoginProcedure
    {
        public LoginUserData? User { get; private set; }

        public override void Init(string baseUrl, string appVersion) { }

        public override void loginCallback(int code, string userInfo) { }

        public override void loginCallback3p0(int type, LoginUserData? user) => User = user;
    }
}
