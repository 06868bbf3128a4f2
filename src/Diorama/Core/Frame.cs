/*
 * Runs one frame of a session in a fixed order: host events, clock, finished loads and posted
 * work, input, fixed steps, components, motions and waits, UI, then drawing. Each stage sees what
 * the earlier ones changed, so moving a call can delay its effect by a frame. Time too short for a
 * fixed step is carried over to the next frame.
 */
using Diorama.Hosts;

namespace Diorama;

internal sealed class Frame(Session session)
{
    private double _fixedTime;

    public bool BeganSuspended { get; private set; }

    public void Run(double seconds)
    {
        Listen();

        // Read once before the clock ticks, so a suspension that begins or ends later in this
        // frame doesn't alter its timing.
        BeganSuspended = session.IsSuspended;
        session.Time.Tick(seconds, BeganSuspended);

        session.Boot();
        session.Assets.Deliver();
        session.Web.Deliver();
        session.Sounds.Deliver();
        session.MainThread.Run();

        session.Input.Update();

        StepBodies();

        session.Scenes.Components.Tick();
        session.Motions.Step();
        session.Waits.Step();
        session.Scenes.Components.TickLate();

        session.Ui.Update((float)session.Time.RealDelta);
        session.Ui.Settle();
        session.Particles.Update(session.Time);

        session.Gui.Run();

        session.Preferences.Update();

        // Without a renderer the frame still counts as drawn, because null differs from false.
        if (!session.Window.IsMinimized && !session.IsUnseen && session.Renderer?.Draw() != false)
        {
            session.Host.Present();
            session.Time.DrawnFrames++;
        }

        session.Waits.EndFrame();
        session.Scenes.Components.Tidy();
    }

    private void Listen()
    {
        session.Host.Listen();
        var events = session.Host.Events;
        var count = events.Count; // events that arrive meanwhile wait for the next frame
        for (var i = 0; i < count; i++)
        {
            var happened = events[i];
            if (happened.Kind == HostEventKind.EndAsked)
                session.QuitAsked = true;
            else if (happened.Kind == HostEventKind.CloseAsked)
                session.Close();
            else if (happened.Kind < HostEventKind.CloseAsked) // the events of the window itself
                session.Window.Handle(happened);
            else
                session.Input.Add(happened);
        }
        events.RemoveRange(0, count);
        // Also covers App.Quit called since the last check, not just events.
        if (session.QuitAsked)
            session.TellQuitting();
    }

    private void StepBodies()
    {
        if (session.IsFrozen)
            return;
        _fixedTime += session.Time.GameDelta;
        // The slack accepts a sum that rounding left just below 0.02. Starting from 0, a frame of
        // 0.05 s runs two steps and keeps 0.01. A step may freeze the session, so that is checked
        // each time.
        while (_fixedTime >= Clock.FixedStep - Timekeeper.Slack && !session.IsFrozen)
        {
            _fixedTime -= Clock.FixedStep;
            session.Time.BeginFixedStep(_fixedTime);
            session.Scenes.Components.TickFixed();
            session.Bodies.Step();
            session.Time.IsInFixedStep = false;
        }
        // A rest of 0.01 blends halfway. The slack can leave it slightly negative and a freeze can
        // leave more than a step, hence the clamp.
        session.Bodies.Blend((float)Math.Clamp(_fixedTime / Clock.FixedStep, 0, 1));
    }
}
