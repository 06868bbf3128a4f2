namespace Brevonet;

public interface IControl
{
    bool ActiveUpdate { get; set; } // for the controller's own use: the module always updates it

    void OnInit();
    void Updata(float elapsed, float realElapsed);
    void OnDispose();
}
