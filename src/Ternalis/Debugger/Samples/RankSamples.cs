/*
 * Shows the rank windows with sample data. FillLists writes straight into the weekly response held
 * by RankModel, replacing the list that was there.
 */
using Ternalis;
using Ternalis.UI.MainMenu;

namespace CommonGameModule.Debugger;

internal sealed class RankSamples : SubjectSamples
{
    private const int WeekList = 3;

    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("RankUI", FillLists),
        new("RankGiftUI", static () => RankGiftUI.Open(RankControl.I.GetRankAwardData(2, false)!, 2)),
    ];

    private static void FillLists()
    {
        string[] names = ["Blue Fox", "Tiny Cloud", "Pixel Pia", "Captain Jo", "Mia", "Bumble", "Red Robin", "Noah", "Kim", "Pumpkin"];
        var page = Models.Get<RankModel>().WEEKLYRankResponseData.data;
        (page.category, page.no, page.score) = (WeekList, 38, 640);
        // Scores fall by 121 per place, so the tenth row has 2480 - 9 * 121 = 1391, still above
        // the 640 set for place 38.
        page.list = [.. names.Select((name, i) => new RankStruct { no = i + 1, score = 2480 - i * 121, ext = new RankExtendedData { uid = $"ROBOT{i}", nick = name } })];
    }
}
