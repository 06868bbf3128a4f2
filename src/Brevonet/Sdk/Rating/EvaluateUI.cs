/*
 * Shows the rating window and handles the player's answer. Show creates or reuses the prompt held
 * in Current, builds the one group that fits its style, and counts the opening. Buttons bound with
 * Bind run their action and then Hide, which raises the caller's closed callback; stars go through
 * Rate, which either opens the store or switches to a feedback question. Answers and openings are
 * saved in GlobalData, where AppUserManager looks before it asks again.
 */
using System.Globalization;
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using static VyrSDK.EvaluateStyle;
using static VyrSDK.SdkDefine.EvaluateDefine;

namespace VyrSDK;

/// <summary>Asks for a rating. The layout has the groups "New" with stars, "Old" with three buttons, and "XunWenpingjia" with yes and no.</summary>
public sealed class EvaluateUI
{
    private const string Layout = "UI/EvaluateUI";
    private const float StarTime = 0.2f; // seconds
    private const float StarDelay = 0.06f; // seconds
    private const float StarScale = 1.4f;

    private static readonly PerSession<EvaluateUI?> Current = new(() => null);

    private readonly EvaluateStyle _style;
    private UiNode? _root;
    private Action? _closed;
    private bool _isAnswered;

    /// <summary>
    /// The default case also takes parameters without a case of their own, among them the two
    /// reward types, and gives them new2Point5.
    /// </summary>
    private EvaluateUI(string parameter) => _style = parameter switch
    {
        EvaluateType0 => Close,
        EvaluateType1 => old,
        EvaluateType2p1 => new2Point1,
        EvaluateType2p4 => new2Point4,
        EvaluateType2p51 => new2Point51,
        _ => new2Point5,
    };

    // The minimum number of stars that opens the store.
    private int GoodStars => _style switch
    {
        new2Point5 => 5,
        new2Point1 => 1,
        _ => 4,
    };

    public static void Show(string parameter, UiNode? window, Action? closed)
    {
        // The style is fixed when the prompt is created; a different parameter in a later call has
        // no effect while this prompt is kept.
        var prompt = Current.Value ??= new EvaluateUI(parameter);
        if (prompt._root.OrNull() is { } known)
        {
            known.Active = true;
            // The window built earlier is reused, so a newly passed one would be left over and is
            // destroyed, unless it is the same node.
            if (window != known)
                window?.Destroy();
        }
        else
        {
            prompt.Build(window ?? (UiNode)Assets.Now<Template>(Layout)!.Create(UIModule.GetUINode(EUINode.UIMessage)));
        }
        // Reset on every opening, because the reused prompt still holds the previous callback and
        // answer.
        prompt._closed = closed;
        prompt._isAnswered = false;
        // Counting comes before the reports, so the first opening is reported as "open1". At most
        // one of the two reports is sent, since each checks for its own styles.
        CountOpening();
        prompt.ReportOldStyle($"open{GlobalData.ShowEvaluateUICount}");
        prompt.ReportStarStyle($"open{GlobalData.ShowEvaluateUICount}");
    }

    /// <summary>
    /// Only deactivates the root, which lets the next Show reuse it, and then tells the caller that
    /// the window has closed.
    /// </summary>
    public void Hide()
    {
        if (_root.OrNull() is { } root)
            root.Active = false;
        Guard.Raise(_closed);
    }

    private static void CountOpening()
    {
        GlobalData.CheckNewDay();
        GlobalData.LastShowEvaluateUIDay = GlobalData.Day;
        GlobalData.ShowEvaluateUICount++;
        // With a maximum of 3, the opening that raises the count from 2 to 3 also sets the
        // finished flag, even if the player never answers.
        if (GlobalData.ShowEvaluateUICount >= AppUserManager.MaxShowEvaluateCount)
            GlobalData.SetIsShowEvaluate(1);
        UserDataPrefs.OnSave();
    }

    // After an answer the question is never shown again.
    private static void MarkDone()
    {
        GlobalData.SetIsShowEvaluate(1);
        UserDataPrefs.OnSave();
    }

    private static void GoToStore() => AppUserManager.Instance.ShowEvaluate();

    private static void GiveFeedback() => AppUserManager.Instance.ShowFeedback();

    private void Build(UiNode root)
    {
        _root = root;
        root.SetParent(UIModule.GetUINode(EUINode.UIMessage));
        root.Stretch();
        // Hides the groups first so that exactly the one chosen below gets opened. Named is used
        // instead of Find because a window may lack some of these groups, which should not be
        // logged as an error.
        foreach (var group in (ReadOnlySpan<string>)["Old", "New", "XunWenpingjia"])
            if (root.Named<UiNode>(group) is { } other)
                other.Active = false;
        if (_style == new2Point51)
            BuildQuestion();
        else if (_style == old)
            BuildButtons();
        else
            BuildStars();
    }

    private void BuildQuestion()
    {
        Open("XunWenpingjia");
        Write("XwTitle", "EvaluateUI.xunwenTitle");
        // Does nothing beyond the Hide that Bind adds. The question is not marked as done, so it
        // may return on another day.
        Bind("btnXwNo", "EvaluateUI.xunwenNo", static () => { });
        Bind("btnXwGoEvaluate", "EvaluateUI.xunwenYes", static () =>
        {
            MarkDone();
            GoToStore();
        });
    }

    private void BuildButtons()
    {
        Open("Old");
        // A null key keeps the text that the layout already has. Disliking counts as an answer and
        // ends the asking, while btnWait leaves it open.
        Bind("btnUnLike", null, () =>
        {
            ReportOldStyle("feedback");
            GiveFeedback();
            MarkDone();
        });
        Bind("btnWait", null, () => ReportOldStyle("close"));
        Bind("btnGoEvaluate", null, () =>
        {
            ReportOldStyle("like");
            GoToStore();
            MarkDone();
        });
    }

    private void BuildStars()
    {
        Open("New");
        Write("New_title", "EvaluateUI.Title");
        Write("New_Des", "EvaluateUI.Des");
        Bind("NewBtnFasle", "EvaluateUI.False", static () => { });
        Bind("NewBtnTrue", "EvaluateUI.True", GiveFeedback);
        Bind("NewBtnNext", "EvaluateUI.Ignore", () => ReportStarStyle("close"));
        // At first only the ignore button is offered; the no and yes buttons belong to the
        // feedback question that Rate opens after a low rating.
        AskFor("NewBtnNext", "NewBtnFasle", "NewBtnTrue", "Choise");
        // Inactive buttons are included. Highlighting goes by a button's position in this array,
        // but the rating comes from its name, so names must be numbers that follow the order.
        var stars = Find<UiNode>("NoChoise")?.All<Button>(inactive: true).ToArray() ?? [];
        foreach (var (i, star) in stars.Index())
        {
            star.Clicked += () =>
            {
                // Must run before Rate, which sets _isAnswered; after that Gild returns at once
                // and the highlight would remain.
                Gild(stars, 0);
                Rate(star.Name);
            };
            star.Entered += _ => Gild(stars, i + 1);
            star.Exited += _ => Gild(stars, 0);
        }
    }

    // Highlights the stars that a tap would give.
    private void Gild(Button[] stars, int count)
    {
        if (_isAnswered)
            return;
        // A count of 3 lights the buttons at indexes 0 to 2 and resets the rest; 0 clears the
        // whole row.
        foreach (var (i, star) in stars.Index())
            star.Children.OfType<Picture>().FirstOrDefault()?.SetSprite(i < count ? "star" : "star_place", "common");
    }

    private void Rate(string star)
    {
        if (_isAnswered)
            return;
        _isAnswered = true;
        // A name that isn't a number counts as 0, which is below the lowest GoodStars value of 1
        // and so can't open the store.
        var stars = int.TryParse(star, CultureInfo.InvariantCulture, out var number) ? number : 0;
        // Runs before the branch, so a low rating ends the asking just as a high one does.
        MarkDone();
        ReportStarStyle($"click{stars}");
        // Under new2Point5, 5 stars open the store and close the window, while 4 stars fall
        // through to the feedback question. Under new2Point4, 4 are enough.
        if (stars >= GoodStars)
        {
            GoToStore();
            Hide();
            return;
        }
        // Replaces the ignore button with no and yes. The window stays open, and the closed
        // callback waits until one of them is clicked.
        AskFor("NewBtnFasle", "NewBtnNext", "New_Des");
        if (Find<UiNode>("NewBtnTrue") is { } yes)
            yes.Active = true;
        LightStars(stars);
    }

    private void LightStars(int count)
    {
        if (Find<UiNode>("Choise") is not { } choice)
            return;
        choice.Active = true;
        foreach (var (i, star) in choice.Children.OfType<Picture>().ToArray().Index())
        {
            star.Active = i < count;
            // Each star starts 0.06 seconds after the one before it: the third, at index 2, begins
            // after 0.12 seconds.
            star.Scale(StarScale, StarTime).From().After(i * StarDelay).With(Ease.OutBack).On(TimeKind.Real);
        }
    }

    // Shows the first group and hides the others.
    private void AskFor(string shown, params ReadOnlySpan<string> hidden)
    {
        if (Find<UiNode>(shown) is { } first)
            first.Active = true;
        foreach (var name in hidden)
            if (Find<UiNode>(name) is { } other)
                other.Active = false;
    }

    private void Open(string group)
    {
        if (Find<UiNode>(group) is { } opened)
            opened.Active = true;
    }

    private void Write(string name, string key)
    {
        if (Find<Label>(name) is { } label)
            label.Text = BrevonetLang.Get(key);
    }

    private void Bind(string name, string? key, Action action)
    {
        if (Find<Button>(name) is not { } button)
            return;
        if (key is not null)
            button.Text = BrevonetLang.Get(key);
        // The action runs before Hide, so reports and saved answers are complete when the closed
        // callback is raised.
        button.AddClick(() =>
        {
            action();
            Hide();
        });
    }

    /// <summary>
    /// Needs _root, so Build must have assigned it. A missing element is logged and returned as
    /// null, and callers skip it, which keeps an incomplete custom layout usable.
    /// </summary>
    private T? Find<T>(string name) where T : UiNode
    {
        var found = _root!.Named<T>(name);
        if (found is null)
            CLog.Error($"The window that asks for a rating has no element '{name}'.");
        return found;
    }

    private void ReportOldStyle(string label)
    {
        if (_style == old)
            ReportManager.Instance.ReportEvent("pingjia", label);
    }

    private void ReportStarStyle(string label)
    {
        if (_style is new2Point4 or new2Point5 or new2Point1)
            ReportManager.Instance.ReportEvent("xingpinjia", label);
    }
}
