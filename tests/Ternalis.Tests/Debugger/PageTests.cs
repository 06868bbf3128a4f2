/*
 * Visits the pages of the debugger console in a game at home and compares them with the table
 * Pages. The table serves twice: its paths must equal the console's own list, order included, and
 * its texts must appear on the page in the order given, with any others between them. For each
 * row, TestConsole.Select switches the page and lets time pass, then the shown texts are searched
 * from top to bottom.
 */
using Diorama.Tools;

namespace Ternalis.Tests.Debugger;

/// <summary>
/// Some expected texts depend on the set-up in the test: level 30 and 70 coins are given there, so
/// change both places together. The processor count is read from the machine that runs the test.
/// Others follow from the test screen: 540 px at 96 px per inch are 5.625 in, or 14.29 cm.
/// </summary>
public class PageTests
{
    // Each page with some of its texts, in order.
    private static readonly (string Path, string[] Texts)[] Pages =
    [
        ("游戏日志", ["Clear All", "Lock Scroll"]),
        ("Information/System", ["System Information", "Processor Count", $"{Environment.ProcessorCount}", "Supports Vibration", "False"]),
        ("Information/Environment", ["Environment Information", "Product Name", "Ternalis", "正式包：", "False", "资源是否加密：", "是", "Is Batch Mode", "True"]),
        ("Information/Screen", ["Screen Information", "Current Resolution", "540 x 960 @ 60Hz", "Screen Width", "540 px / 5.62 in / 14.29 cm", "Cutouts", "", "Support Resolutions"]),
        ("Information/Graphics", ["Graphics Information", "Device Type", "Null", "Memory Size", "0 MB", "Supports Set Constant Buffer", "False"]),
        ("Information/Input/Summary", ["Input Summary Information", "Any Key", "False", "Composition String", ""]),
        ("Information/Input/Touch", ["Input Touch Information", "Touch Count", "0", "Touches", ""]),
        ("Information/Input/Location", ["Input Location Information", "Enable", "Disable", "Is Enabled By User", "False", "Status", "Stopped"]),
        ("Information/Input/Acceleration", ["Input Acceleration Information", "Acceleration", "(0.0, 0.0, 0.0)", "Acceleration Event Count", "0", "Acceleration Events", ""]),
        ("Information/Input/Gyroscope", ["Input Gyroscope Information", "Enable", "Disable", "Enabled", "False"]),
        ("Information/Input/Compass", ["Input Compass Information", "Enable", "Disable", "Enabled", "False"]),
        ("Information/Other/Scene", ["Scene Information", "Scene Count", "1", "Active Scene Is Loaded", "True"]),
        ("Information/Other/Path", ["Path Information", "Data Path", "Console Log Path"]),
        ("Information/Other/Time", ["Time Information", "Time Scale", "1 [Normal]", "Fixed Delta Time", "0.02", "In Fixed Time Step", "False"]),
        ("Information/Other/Quality", ["Quality Level", "Current Quality Level", "High", "Low", "Medium", "High", "Rendering Information", "Anti Aliasing", "4", "Other Information"]),
        ("Information/Other/Web Player", ["Web Player Information", "Absolute URL", ""]),
        ("Profiler/Summary", ["Profiler Information", "Supported", "False", "Temp Allocator Size", "0 Bytes"]),
        ("Profiler/Memory/总览", ["Runtime Memory Summary", "Take Sample", "Please take sample first."]),
        ("Profiler/Memory/All", ["Object Runtime Memory Information", "Take Sample for Object", "Please take sample for Object first."]),
        ("Profiler/Memory/贴图", ["Take Sample for Texture"]),
        ("Profiler/Memory/Mesh", ["Take Sample for Model"]),
        ("Profiler/Memory/材质", ["Take Sample for Material"]),
        ("Profiler/Memory/Shader", ["Take Sample for Shader"]),
        ("Profiler/Memory/动画", ["Take Sample for Animation"]),
        ("Profiler/Memory/音频", ["Take Sample for Sound"]),
        ("Profiler/Memory/Font", ["Take Sample for Font"]),
        ("Profiler/Memory/Text", ["Take Sample for Text"]),
        ("Profiler/Memory/序列化", ["Take Sample for Layout"]),
        ("Profiler/Reference Pool", ["Reference Pool Information", "Show Full Class Name", "Assembly: Ternalis", "Class Name", "LogNode"]),
        ("Other/Settings", ["Window Settings", "Width:", "Height:", "Scale:", "0.5x", "4.0x", "Reset Layout"]),
        ("Other/Operations", ["Operations", "敬请期待"]),
        ("Test/Player", ["Player", "Level: 30", "Coins: 70", "MAGNET: 3"]),
        ("Test/Windows", ["AlertUI", "SettingUI"]),
        ("Test/Moments", ["Gift_Timer", "CHECK_GAME_PROGRESS", "Send"]),
        ("Test/Clock", ["Speed", "1x", "+1 day"]),
        ("GM", ["输入对应的数值 多数据用空格分开", "1", "选择测试功能", "方法名 参数1 参数2 ...", "进入调试模式"]),
    ];

    [Fact]
    public void Every_page_shows_its_rows()
    {
        using var game = TestConsole.AtHome(level: 30);
        // Whole sequences are compared, so a page that is added, removed or moved fails here until
        // the table has it at the same place.
        Assert.Equal(Pages.Select(page => page.Path), TestConsole.Now.Paths);
        // A fixed amount, so that the row of Test/Player doesn't depend on what a new player owns.
        Game.Player.Coins = 70;

        foreach (var (path, texts) in Pages)
        {
            TestConsole.Select(path);
            var shown = DebugGui.Texts();
            // Index of the first shown text that is still free to match; it begins anew on each
            // page.
            var place = 0;
            foreach (var text in texts)
            {
                // The default is -1 because 0 is a valid index. Once place has reached the end,
                // the range is empty and gives -1 too.
                var next = Enumerable.Range(place, shown.Count - place).FirstOrDefault(i => shown[i] == text, -1);
                Assert.True(next >= 0, $"{path} lacks '{text}':\n{string.Join('\n', shown)}");
                // Moving past the match keeps one shown text from serving two entries. Quality
                // lists High twice: the first is the current level, and the second must be found
                // again after Low and Medium.
                place = next + 1;
            }
        }
    }
}
