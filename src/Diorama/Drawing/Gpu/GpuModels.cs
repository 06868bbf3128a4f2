/*
 * Uploads each model at the first Get and returns the same GpuModel afterwards. The GPU models
 * belong to this cache, so callers must not dispose them.
 */
using Diorama.Content;

namespace Diorama.Drawing.Gpu;

internal sealed class GpuModels : IDisposable
{
    private readonly Dictionary<Model, GpuModel> _models = [];

    public GpuModel Get(Model model)
    {
        if (!_models.TryGetValue(model, out var uploaded))
            _models[model] = uploaded = new GpuModel(model);
        return uploaded;
    }

    public void Dispose()
    {
        foreach (var model in _models.Values)
            model.Dispose();
    }
}
