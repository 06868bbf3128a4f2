/*
 * Checks the awards for places, the counting of stars, the names of players and the long lists of
 * the ranking. The first tests ask RankControl or the player directly. The list tests build on
 * ScrollCircleHelper, which shows many entries with few rows that are used again while scrolling.
 * Positions are measured on a screen whose y axis points up, so sorting and corners are turned
 * round where the test thinks from the top.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;

namespace Ternalis.Tests.Ranks;

public class RankTests
{
    [Fact]
    public void A_place_pays_more_up_to_the_third_time()
    {
        using var game = Game.AtHome(12);
        int Coins(bool take) => RankControl.I.GetRankAwardData(1, take)!.Single(reward => reward.PropId == (int)PropType.Coin).Count;

        // Asking with take: false must announce what the next taking pays. The second call really
        // takes, so it is already the first payment.
        Assert.Equal(Coins(take: false), Coins(take: true));
        // These are the second, third and fourth payments: the amount grows to 900 at the third
        // and then stays.
        Assert.Equal([600, 900, 900], [Coins(take: true), Coins(take: true), Coins(take: true)]);
        Assert.Null(RankControl.I.GetRankAwardData(6, take: true));
    }

    [Fact]
    public void Stars_of_a_won_level_count_for_all_time_and_for_their_week()
    {
        using var game = Game.InLevel(2);
        Game.Control.StarCount = 4;
        Game.Control.OnGameSuccess();
        Assert.Equal((4, 4), (Game.Player.STATICSTARS, Game.Player.WeekTempSTATICSTARS));

        Clock.SetWall(Clock.Wall.AddDays(7));
        App.Advance(2);
        // A week later the weekly count starts from zero, while the total keeps its 4 stars. The
        // game keeps running, so the change must be noticed without a restart.
        Assert.Equal((4, 0), (Game.Player.STATICSTARS, Game.Player.WeekTempSTATICSTARS));
    }

    /// <summary>
    /// The name is "User" with the last five characters of the uid, or all of a shorter one. The
    /// uid that begins with ROBOT shows its nick instead, cut after ten characters.
    /// </summary>
    [Theory]
    [InlineData("3fa9c81d", "User9c81d")]
    [InlineData("c81", "Userc81")]
    [InlineData("ROBOT7", "Captain Jo...")]
    public void Players_are_called_by_their_last_letters(string uid, string name)
    {
        using var game = Game.AtHome(12);
        Assert.Equal(name, RankControl.I.GetNickName(new RankStruct { ext = new RankExtendedData { uid = uid, nick = "Captain Jones" } }));
    }

    [Fact]
    public void A_long_list_uses_few_rows_in_turns()
    {
        using var game = Game.AtHome(12);
        Models.Get<RankModel>().WEEKLYRankResponseData.data.list = [.. Enumerable.Range(1, 99).Select(place => new RankStruct { no = place, score = 1000 - place })];
        GameFrameEntry.GetModule<UIModule>().Show<RankUI>();
        // Place 2 has the score 1000 - 2 = 998, so this text on the screen means that the rows are
        // filled.
        Game.Until(static () => Pilot.Texts().Contains("998"));
        var view = Game.Window<RankUI>()!.sceneObject.Named<ScrollBox>("ScrollView")!;
        // Rows are sorted from top to bottom by their position, because a reused row may stand
        // anywhere among the children.
        string[] Shown() => [.. view.Content.Children.OfType<UiNode>().OrderByDescending(row => row.Middle.Y).Select(row => row.Named<Label>("ItemRankText")!.Text)];

        Assert.Equal(("1", true), (Shown()[0], Shown().Length < 30));
        // Zero is the lower end of the list, so the last row must become place 99.
        view.Scrolled = new(0, 0);
        Game.Until(() => Shown()[^1] == "99");

        // A row that was moved but not filled again would show a place twice.
        Assert.Equal(Shown().Length, Shown().Distinct().Count());
    }

    /// <param name="x">Where the first entry begins, from the upper left corner of the list.</param>
    [Theory]
    [InlineData(ScrollDirection.TopToBottom, 10, 20)]
    [InlineData(ScrollDirection.BottomToTop, 10, 860)]
    [InlineData(ScrollDirection.LeftToRight, 10, 20)]
    [InlineData(ScrollDirection.RightToLeft, 870, 20)]
    public void A_long_list_may_run_in_any_direction(ScrollDirection way, int x, int y)
    {
        using var game = Game.AtHome(12);
        var isFlat = way is ScrollDirection.LeftToRight or ScrollDirection.RightToLeft;
        var box = new ScrollBox("list", UIModule.GetUINode(EUINode.UIWindow))
        {
            Size = new(1000, 1000),
            MovesX = isFlat,
            MovesY = !isFlat,
            FromRight = way == ScrollDirection.RightToLeft,
            FromBottom = way == ScrollDirection.BottomToTop,
        };
        // The padding is left 10, top 20, right 30, bottom 40. From the bottom, the first entry of
        // 100 begins at 1000 - 40 - 100 = 860 below the top; from the right, at 1000 - 30 - 100 =
        // 870.
        box.Content.Arrange = new Arrange(Flow.Column, Pad: new(10, 20, 30, 40));
        var template = Screen.Open<RankUI>().Get("RankItem");
        template.Size = new(100, 100);
        var list = new ScrollCircleHelper(box, template, listKind: 3);
        for (var place = 1; place <= 600; place++)
            list.Add(new RankStruct { no = place });
        list.Start();
        App.Step();

        // Across the direction of scrolling, as many whole entries as fit stand side by side: 960
        // / 100 gives 9 columns, and 940 / 100 gives 9 rows.
        Assert.Equal((way, isFlat ? 9 : 20, isFlat ? 12 : 9), (list.direction, list.rowCount, list.columnCount));
        var first = list.itemList[0].sceneObject;
        // The upper left corner is at Y plus Height because y grows upwards. It is converted to
        // the coordinates of the box before it is compared.
        var corner = box.FromScreen(first.ToScreen(new(first.Rect.X, first.Rect.Y + first.Rect.Height)));
        Assert.Equal((x, y), ((int)MathF.Round(corner.X - box.Rect.X), (int)MathF.Round(box.Rect.Y + box.Rect.Height - corner.Y)));
    }
}
