/*
 * Keeps the known players in a stored JSON record, ordered by their last sign-in. FindOrAdd only
 * looks up or builds an account; a new one reaches the list and the file when PutFirst is called
 * with it.
 */
using Brevonet;
using VyrSDK;

namespace Ternalis.Desktop.Accounts;

internal sealed class AccountBook
{
    private readonly StoredRecord<AccountBookRecord> _file = new("Services/accounts.json");

    public IReadOnlyList<AccountRecord> All => _file.Value.Accounts; // the most recent player first

    // These characters separate values in an answer.
    public static string Clean(string name) => string.Concat(name.Where(letter => !char.IsControl(letter) && !"{},=\"\\".Contains(letter))).Trim();

    /// <summary>
    /// Ignores case, so "anna" finds the account "Anna" with its Id and spelling.
    /// </summary>
    public AccountRecord FindOrAdd(string name) =>
        _file.Value.Accounts.Find(account => account.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) ?? new AccountRecord { Id = $"{Guid.NewGuid():N}", Name = name };

    public void PutFirst(AccountRecord account)
    {
        // Compares references, so a known account moves to the front instead of appearing twice;
        // for a new one this does nothing.
        _file.Value.Accounts.Remove(account);
        _file.Value.Accounts.Insert(0, account);
        _file.Save();
    }

    public void ForgetDeleted(int? state)
    {
        if (state != LoginOutReply.Deleted)
            return;
        var id = Util.ReadLoginUserInfo()?.userId;
        _file.Value.Accounts.RemoveAll(account => account.Id == id);
        _file.Save();
    }
}

internal sealed class AccountBookRecord
{
    public List<AccountRecord> Accounts = [];
}

internal sealed class AccountRecord
{
    public string Id = "";
    public string Name = "";
}
