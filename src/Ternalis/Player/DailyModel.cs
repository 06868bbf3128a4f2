using Brevonet;
using Diorama;

namespace Ternalis;

public abstract class DailyModel : DataManagerBase
{
    // Last day started, as in GameDay.Today; 0 after new data has been loaded.
    private int _begun;

    public static void Follow(int today)
    {
        DailyModel[] models = [.. DataManagerPool.Instance.Models.Values.OfType<DailyModel>()];
        if (models.All(model => model._begun == today))
            return;
        foreach (var model in models)
        {
            model._begun = today;
            Guard.Run(() => model.BeginDay(today), model.DataKey);
        }
    }

    /// <summary>Runs at midnight, at every start and after a login. Compare with a stored day before resetting anything.</summary>
    protected virtual void BeginDay(int today) { }

    private protected void ForgetDay() => _begun = 0;
}
