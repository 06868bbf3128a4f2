namespace Diorama;

/// <summary>The order of things within one frame, and nothing else.</summary>
internal sealed class Frame(Session session)
{
    public void Run(float delta, float realDelta)
    {
        session.Assets.Deliver();
        session.Web.Deliver();
        session.Sounds.Deliver();

        session.Ui.RouteInput();

        session.Bodies.Step();
        session.Bodies.Blend(1);

        session.Ui.Update(realDelta);
        session.Ui.Layout();
        session.Particles.Update(delta);
        session.Sounds.Update(realDelta);
        session.Preferences.Update();

        session.Renderer?.Draw();
    }
}
