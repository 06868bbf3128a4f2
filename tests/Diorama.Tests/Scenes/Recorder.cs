/*
 * Writes each hook it receives into the caller's list as "name hook", so that tests can compare
 * the order across components.
 */
using Diorama.Scenes;

namespace Diorama.Tests.Scenes;

internal sealed class Recorder(string name, List<string> calls) : Component
{
    public Action<string>? Did { get; init; }

    protected override void OnAdded() => Note("added");
    protected override void OnEnabled() => Note("enabled");
    protected override void OnStart() => Note("start");
    protected override void OnFrame(float delta) => Note("frame");
    protected override void OnLateFrame(float delta) => Note("late");
    protected override void OnDisabled() => Note("disabled");
    protected override void OnRemoved() => Note("removed");

    private void Note(string hook)
    {
        calls.Add($"{name} {hook}");
        // Runs after the note is written, so a hook that throws or destroys its node is still on
        // the list.
        Did?.Invoke(hook);
    }
}
