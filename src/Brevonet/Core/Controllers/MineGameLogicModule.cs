/*
 * Drives the registered controllers as one module, in the order of the list. RegisterLogicCtr
 * fills the list, InitCtrl prepares the data managers and then the controllers, and Update passes
 * each frame on. Shutdown releases the data managers before it disposes of the controllers.
 */
using Diorama;

namespace Brevonet;

public sealed class MineGameLogicModule : GameFrameModule
{
    private List<IControl> _controls = [];

    public override int Priority => ModulePriority.GameModuleLogicModule;

    public override void Init()
    {
        // Drops earlier registrations, so controllers must be registered after this call.
        _controls = [];
        ReportInitialized();
    }

    public void RegisterLogicCtr(IControl control, bool initNow)
    {
        if (_controls.Contains(control))
        {
            Log.Warn($"逻辑控制类[{control.GetType().Name}]已经被注册");
            return;
        }

        _controls.Add(control);
        if (initNow)
            control.OnInit();
    }

    public void InitCtrl(bool registerModels)
    {
        DataManagerPool.Instance.isAutoRegister = registerModels;
        DataManagerPool.Instance.OnInit();
        // Without model registration, controllers are initialized only through initNow.
        if (!registerModels)
        {
            CLog.Log("框架急速模式启动");
            return;
        }

        // A controller may register another one in this loop.
        for (var i = 0; i < _controls.Count; i++)
            Guard.Run(_controls[i].OnInit, _controls[i].GetType().Name);
    }

    public override void Update(float elapsed, float realElapsed)
    {
        // Indexed because an update may register a controller, which would make a foreach throw.
        // Count is read again each time, so the new one is updated in the same pass.
        for (var i = 0; i < _controls.Count; i++)
        {
            try
            {
                _controls[i].Updata(elapsed, realElapsed);
            }
            catch (Exception error)
            {
                Log.Error(error, _controls[i].GetType().Name);
            }
        }
    }

    public override void Shutdown()
    {
        DataManagerPool.Instance.OnRelease();
        foreach (var control in _controls.ToArray())
            Guard.Run(control.OnDispose, control.GetType().Name);
        _controls.Clear();
        base.Shutdown();
    }
}
