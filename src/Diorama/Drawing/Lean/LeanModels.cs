using System.Runtime.CompilerServices;
using Diorama.Content;

namespace Diorama.Drawing.Lean;

/// <summary>Simplified copies of models, made beside the main thread. Until one is ready the model itself is drawn.</summary>
internal sealed class LeanModels
{
    /// <summary>Figures that take more of the picture's height show their own model.</summary>
    public const float MaxShare = 0.25f;

    private const int Small = 200;
    private const float Error = 0.01f;

    private readonly ConditionalWeakTable<Model, Task<Model>> _known = [];

    public Model Get(Model model)
    {
        if (!_known.TryGetValue(model, out var lean))
            _known.Add(model, lean = SimplifyAsync(model));
        return lean.IsCompletedSuccessfully ? lean.Result : model;
    }

    private static Task<Model> SimplifyAsync(Model model) =>
        model.Triangles.Length / 3 < Small ? Task.FromResult(model) : Task.Run(() => Simplifier.Simplify(model, Error));
}
