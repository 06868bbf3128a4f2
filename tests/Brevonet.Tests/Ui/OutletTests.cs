/*
 * Checks that named elements of a layout can be fetched as nodes or typed components, and that a
 * list of row items follows its data. Both tests put GCTestItem on nodes made from an XML
 * template, so the node has to exist before a name is looked up. The list test writes its
 * callbacks into a string, which shows their order as well.
 */
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class OutletTests
{
    [Fact]
    public void Elements_of_a_layout_are_found_by_their_names()
    {
        using var game = UiGame.Start(("ui/card.xml", """<ui name="Card"><text name="Title" text="Gift"/><box name="Row"><image name="Image"/></box></ui>"""));
        var card = (UiNode)Assets.Now<Template>("ui/card")!.Create();
        var outlets = new OutletObjects(card);
        Assert.Equal("Gift", outlets.GetComponen<Label>("Title")!.Text);
        Assert.Null(outlets.GetSceneObject("afterAd"));
        // Disposing drops the lookup, so a name that was found before now gives null.
        outlets.Dispose();
        Assert.Null(outlets.GetSceneObject("Title"));

        var item = new GCTestItem();
        item.InstantiateNoNewItem(card);
        Assert.Same(item.Image, item.GetComponen<Picture>("Row/Image"));
        item.HideAllObject();
        item.ShowObject(item.Image);
        Assert.Equal((false, true), (item.Get("Title").IsVisible(), item.Image.IsVisible()));
    }

    [Fact]
    public void Lists_fill_existing_rows_and_ask_for_missing_ones()
    {
        using var game = UiGame.Start(("ui/row.xml", """<ui><image name="Image"/></ui>"""));
        var rows = Enumerable.Range(0, 3).Select(_ => new GCTestItem()).ToList();
        rows.ForEach(row => row.InstantiateNoNewItem((UiNode)Assets.Now<Template>("ui/row")!.Create()));
        // Three rows take a, b and c. No row is left for d and e, so they go to the second
        // callback, which adds no row here.
        Assert.Equal("0a 1b 2c +d +e | 111", Fill("abcde"));
        // One letter fills row 0 and switches the other two rows off, hence 100.
        Assert.Equal("0a | 100", Fill("a"));

        string Fill(string data)
        {
            var diary = new List<string>();
            UIUtils.RefreshList(rows, data.ToCharArray(), (row, letter) => diary.Add($"{rows.IndexOf(row)}{letter}"), letter => diary.Add($"+{letter}"));
            return $"{string.Join(" ", diary)} | {string.Concat(rows.Select(row => row.sceneObject.Active ? 1 : 0))}";
        }
    }
}
