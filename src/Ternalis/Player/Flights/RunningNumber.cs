/*
 * Makes a label's number run to each new value instead of jumping. Show compares the new value
 * with the last target and starts a tween, which writes every step through Write. A change of
 * language writes the current step again.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI;

public sealed class RunningNumber : Component, IUILang
{
    private const float Time = 0.5f;

    /// <summary>
    /// The number now on the label, which lags behind _value during a run.
    /// </summary>
    private float _shown;
    private int? _value;
    private Tween? _run;

    string IUILang.Key { get; set; } = "";
    string IUILang.Value { get; set; } = "";

    /// <summary>
    /// Reuses the label's component, so that callers share one run and one value.
    /// </summary>
    public static RunningNumber Of(Label label) => ((Node)label).Get<RunningNumber>() ?? label.Add(new RunningNumber());

    public void Show(int value)
    {
        if (value == _value)
            return;
        _run?.End();
        // The first value is written at once, as there is nothing to run from.
        if (_value is null)
            Write(value);
        else
            _run = Tweens.Number(_shown, value, Time, Write, Node).With(Ease.OutCubic);
        _value = value;
    }

    void IUILang.Refresh() => Write(_shown);

    private void Write(float value)
    {
        _shown = value;
        ((Label)Node).Text = Texts.Number((long)MathF.Round(value));
    }
}
