/*
 * Checks the JSON that report events turn into, and that an event only takes properties it
 * declares. Records come from ReportManager, which hands out a shared one unless a new one is
 * asked for.
 */
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Brevonet.Tests.Sdk;

public sealed class EventRecordTests
{
    [Fact]
    public void Events_contain_only_their_set_properties_in_a_fixed_order()
    {
        using var game = new TestGame();
        var start = ReportManager.Instance.GetNewReportJsonData<game_start>();
        // A zero that was set is written, while an empty text is left out. The order in the JSON
        // doesn't follow the order of these assignments.
        start.theme_index = 0;
        start.mode_name = "";
        start.ui_name_last = "\"A\\B\"";
        start.mode_level = 3;
        Assert.Equal("""{"mode_level":3,"ui_name_last":"\"A\\B\"","theme_index":0,"game_name":"game"}""", start.ToJson());

        start.ClearProperties();
        Assert.Equal("""{"game_name":"game"}""", start.ToJson());
        // Since the same record comes back, values from an earlier report stay in it until
        // ClearProperties is called. The name of the game survives the clearing.
        Assert.Same(start, ReportManager.Instance.GetNewReportJsonData<game_start>());
        Assert.NotSame(start, ReportManager.Instance.GetNewReportJsonData<game_start>(IsNew: true));
    }

    [Fact]
    public void An_event_refuses_what_it_does_not_know()
    {
        using var game = new TestGame();
        // The setter reports the mistake as an error and doesn't throw.
        new mail_check().mode_level = 1;
        Assert.Contains("'mail_check' has no 'mode_level'", Assert.Single(game.TakeErrors()));
    }

    // Otherwise a mistake in a list would only appear when the game reports that event.
    [Fact]
    public void All_events_are_made_of_known_properties()
    {
        using var game = new TestGame();
        var kinds = typeof(ReportManager).Assembly.GetTypes().Where(type => type is { IsAbstract: false } && type.IsAssignableTo(typeof(NewReportJsonPropertiesBase)));
        // Creating each kind is enough, because an exception from a constructor fails the test and
        // names the kind.
        Assert.All(kinds, kind => Activator.CreateInstance(kind));
    }

    [Fact]
    public void An_attribution_event_contains_fields_and_properties()
    {
        using var game = new TestGame();
        var sent = "";
        AndroidClass.Answer("onNewEvent", (string name, string properties) => { sent = name + properties; });
        ReportManager.Instance.ReportAttEvent(new first_win { level = 3, place = "home" });
        Assert.Equal("""first_win{"level":3,"place":"home","att":true}""", sent);
    }

    /// <summary>
    /// The class name becomes the name of the event. Instance fields come before properties, static
    /// members are left out, and att is added at the end.
    /// </summary>
    private sealed class first_win : AttributionReportBaseData
    {
        public static int Goal => 5; // belongs to no single event
        public int level;
        public string place { get; set; } = "";
    }
}
