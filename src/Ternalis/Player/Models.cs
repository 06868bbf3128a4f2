using Brevonet;

namespace Ternalis;

/// <summary>Short access to data models: <c>Models.Get&lt;GameModel&gt;()</c>.</summary>
public static class Models
{
    /// <summary>Throws if the game hasn't started yet.</summary>
    public static T Get<T>() where T : DataManagerBase =>
        DataManagerPool.Instance.GetModel<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} yet. Is it public, and marked with ModelRegister?");
}
