/*
 * Loads a pack by passing its name and the caller's arguments to ResourcesModule.Load, whose
 * result decides between Complete and Error in ResLoader.
 */
namespace Brevonet;

public sealed class AssetResLoader : ResLoader
{
    private readonly ResourcesModule _module;
    private readonly object[] _args;

    internal AssetResLoader(ResourcesModule module, string packName, ResourcesModule.LoadAssetCompleteHandler? onComplete, object[] args) : base(module, packName, onComplete) =>
        (_module, _args) = (module, args);

    private protected override Task<ResourcesInfo> Load() => _module.Load(PackName, _args);
}
