using Brevonet;
using Diorama;

namespace Ternalis;

/// <summary>A data model that learns of each new day.</summary>
public abstract class DailyModel : DataManagerBase
{
    /// <summary>As in <see cref="GameDay.Today"/>. 0: another record has come since.</summary>
    private int _begun;

    /// <summary>Begins the day in all models, unless it has begun in all of them.</summary>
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

    /// <summary>
    /// Called at midnight, at each start, and when a login has brought another record: compare with a day in the record before you renew anything.
    /// </summary>
    protected virtual void BeginDay(int today) { }

    private protected void ForgetDay() => _begun = 0;
}
