/*
 * Runs the content checks on the repository, which must yield no findings, and on a temporary copy
 * with deliberate mistakes. The copy shows that the checks still recognise what they search for,
 * so a clean result for the repository means something.
 */
using Testing;
using Workshop.Checks;

namespace Workshop.Tests;

public class ContentTests
{
    [Fact]
    public void All_that_is_named_is_there_and_all_that_is_there_is_used() => Assert.Empty(CheckCommand.Find(Repository.Root));

    // Many checks search the code for a pattern, which may match nothing any more when the code has changed.
    [Fact]
    public void Typos_missing_files_and_unused_ones_are_found()
    {
        using var copy = new TestFolder();
        CopyTo(copy);
        File.Delete(copy["content/audio/music/home.ogg"]);
        File.Delete(copy["content/effect/ui/merge.xml"]);
        File.Delete(copy["content/uiatlas/cardalbum/level_2.png"]);
        File.Delete(copy["content/prefabs/fly/magnet.xml"]);
        copy.Write("content/uiatlas/cardalbum/lonely.png", "");
        // Four references without a target, which account for four of the expected findings.
        copy.Write("content/ui/typos.xml", """<ui><text key="Typo"/><image sprite="prop/typo"/><box src="ui/typo"/><video id="4711"/></ui>""");
        // Opening "typos" uses the layout written above, so lonely.png stays the one unused file.
        copy.Write("src/Typos.cs", """
            Windows.Open("typos"); // Only the code counts as a use, and not a comment about a lonely cardalbum.
            Toast.Instance.Show("Typo.Code");
            icon.SetSprite("typo", "shop");
            public override string Icon => "home/typo";
            """);
        Change("src/Ternalis/Home/SettingUI.cs", "\"closeHelp_Btn\"", "\"closeHlep_Btn\"");
        Change("content/data/config/languageconfig.json", "\"ge\": \"Spielen\"", "\"ge\": \"\"");

        // Whole sequences are compared, so an extra or repeated finding fails too. The expected
        // texts must stand in ordinal order.
        Assert.Equal(
            [
                "'Play' has no text in 'ge'.",
                "'ui/mainmenu/settingui' has no element 'closeHlep_Btn'.",
                "Nothing uses it.",
                "There is no effect 'effect/ui/merge'.",
                "There is no layout 'prefabs/Fly/Magnet'.",
                "There is no layout 'ui/typo'.",
                "There is no picture 'cardalbum/level_2'.",
                "There is no picture 'home/typo'.",
                "There is no picture 'prop/typo'.",
                "There is no picture 'shop/typo'.",
                "There is no sound 'audio/music/home.ogg'.",
                "There is no text 'Typo'.",
                "There is no text 'Typo.Code'.",
                "There is no video offer 4711.",
            ],
            CheckCommand.Find(copy.Path).Select(finding => finding.Text).Order(StringComparer.Ordinal));

        // Replace leaves the file as it is if the old text no longer occurs; the expected finding
        // is then missing and the test fails.
        void Change(string path, string old, string typo) => copy.Write(path, File.ReadAllText(copy[path]).Replace(old, typo));
    }

    // Only the names of pictures and sounds matter.
    private static void CopyTo(TestFolder copy)
    {
        // Relative paths keep the "src" and "content" prefixes that the checks rely on. Other file
        // types become empty files, which saves copying their bytes.
        foreach (var file in new[] { "src", "content" }.SelectMany(folder => Directory.EnumerateFiles(Path.Combine(Repository.Root, folder), "*", SearchOption.AllDirectories)))
            copy.Write(Path.GetRelativePath(Repository.Root, file), Path.GetExtension(file) is ".cs" or ".xml" or ".json" ? File.ReadAllBytes(file) : []);
    }
}
