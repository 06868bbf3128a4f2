/*
 * Takes a note from the player and saves it as a text file in the user folder. The draft starts
 * from the installation record and goes back there when the box is removed, however it was closed.
 * ShowCount runs at the start and on each change, and keeps the counter and the save button in
 * step with the text.
 */
using System.Globalization;
using Brevonet;
using Diorama;
using Diorama.Storage;
using Diorama.Ui;
using Ternalis.Desktop.Machine;
using Ternalis.Desktop.Screens;

namespace Ternalis.Desktop.Player;

internal sealed class FeedbackBox(Installation installation) : SystemScreen("ui/desktop/feedback")
{
    /// <summary>
    /// Length from which the counter turns red: 479 still has the normal colour, 480 does not.
    /// </summary>
    private const int NearlyFull = 480;

    private TextField _note = null!;
    private Label _count = null!;
    private Button _save = null!;

    protected override void OnAdded()
    {
        (_note, _count, _save) = (Root.Named<TextField>("Note")!, Root.Named<Label>("Count")!, Root.Named<Button>("BtnSave")!);
        _note.Hint = Texts.Get("Feedback.Hint");
        _note.Text = installation.Record.Note;
        _note.Changed += _ => ShowCount();
        _note.Submitted += Save;
        _note.HasFocus = true;
        _save.Clicked += Save;
        Root.Named<Button>("BtnClose")!.Clicked += () => Close(false);
        ShowCount();
    }

    protected override void OnRemoved() => Keep(_note.Text); // the draft is restored next time

    private void ShowCount()
    {
        _count.Text = $"{_note.Text.Length}/{_note.MaxLength}";
        _count.Color = Rgba.Hex(_note.Text.Length < NearlyFull ? "#6A58A0" : "#B92A36");
        _save.Interactable = !string.IsNullOrWhiteSpace(_note.Text);
    }

    private void Save()
    {
        // The invariant culture keeps the name the same in all locales, and hyphens replace the
        // colons that Windows forbids in file names.
        var name = Clock.Wall.LocalDateTime.ToString("yyyy-MM-dd HH-mm-ss", CultureInfo.InvariantCulture);
        // The field's Submitted event does not pass through the button, so blank text must be
        // refused here too. If saving fails, the box stays open with its text.
        if (string.IsNullOrWhiteSpace(_note.Text) || !FileManager.Instance.SaveLine(Path.Combine(Folders.User, "Services", "feedback", $"{name}.txt"), _note.Text))
            return;
        // Must come before the box is removed, or OnRemoved would keep the sent note as a draft.
        _note.Text = "";
        DeviceToast.Show(Texts.Get("Thank you!"));
        Close(true);
    }

    private void Keep(string note)
    {
        if (note != installation.Record.Note)
            installation.Change(record => record.Note = note);
    }
}
