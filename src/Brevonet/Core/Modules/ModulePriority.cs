/*
 * Sets the order of the modules: ModuleList.Add places a module before the first one with a lower
 * number, and equal numbers keep their order of creation. A new module with 115 would come after
 * 119 and before 110, and the default of 0 comes after all of these.
 */
namespace Brevonet;

public static class ModulePriority
{
    // The highest is initialised and updated first, and shut down last.
    public const int VersionMondule = 130;
    public const int AssetbundleModule = 120;
    public const int ResourcesModule = 119;
    public const int ConfigModule = 110;
    public const int PreLoadPriority = 100;
    public const int ProcedurePriority = 90;
    public const int FsmPriority = 80;
    public const int ObjectPoolPriority = 70;
    public const int TimeModule = 60;
    public const int GameDataMondule = 50;
    public const int UIModule = 40;
    public const int LangModule = 30;
    public const int RedDotModule = 25;
    public const int EffectModule = 20;
    public const int SoundMondule = 13;
    public const int GameModuleLogicModule = 12;
    public const int DataMondule = 11;
    public const int DebuggerPriority = 10;
}
