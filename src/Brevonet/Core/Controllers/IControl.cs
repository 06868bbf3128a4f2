namespace Brevonet;

/// <summary>The logic of one area of the game. <see cref="MineGameLogicModule"/> calls it in the order of registration.</summary>
public interface IControl
{
    /// <summary>For the controller's own use; the module always updates it.</summary>
    bool ActiveUpdate { get; set; }

    void OnInit();
    void Updata(float elapsed, float realElapsed);
    void OnDispose();
}
