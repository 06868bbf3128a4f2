/*
 * Fetches a model from the pool or throws, so callers never handle null.
 */
using Brevonet;

namespace Ternalis;

public static class Models
{
    public static T Get<T>() where T : DataManagerBase =>
        DataManagerPool.Instance.GetModel<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} yet. Is it public, and marked with ModelRegister?");
}
