using Brevonet;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>What a player would miss if it were lost.</summary>
internal sealed record Progress(int Level, int Coins, int Lives, string Props, float Volume, int Vibration, ELangType Language)
{
    private static GameModel Player => Models.Get<GameModel>();

    public static Progress Now() => new(Player.CurLevel, Player.Coins, Player.HpValue, DescribeProps(), GlobalData.MusicGameVolume, GlobalData.Vibration, LangModule.LangTypeStatic);

    /// <summary>The program was killed between two moments: either may have been the last to be saved. Lives may have come back since.</summary>
    /// <exception cref="Fault"/>
    public void MustFollow(Progress before, Progress after)
    {
        if (Lives >= Math.Min(before.Lives, after.Lives) && (IsBut(before) || IsBut(after)))
            return;
        throw new Fault("Nothing is lost when the program ends.", $"{before}\n{after}\n{this}");
    }

    private static string DescribeProps() =>
        string.Join(' ', Enum.GetValues<PropType>().Where(prop => prop >= PropType.MAGNET).Select(prop => $"{prop}:{Player.GetPropCount(prop)}"));

    private bool IsBut(Progress other) => this == other with { Lives = Lives };
}
