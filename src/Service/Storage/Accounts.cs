using System.Globalization;

namespace Service;

/// <summary>All accounts. Each is a file of its own, written soon after a change; ids are never given out twice.</summary>
internal sealed class Accounts : IAsyncDisposable
{
    private const string Extension = ".account";
    private const ulong FirstId = 1_000_000_001, IdBlock = 1000;

    private static readonly TimeSpan s_savePeriod = TimeSpan.FromSeconds(1);

    private readonly string _folder, _counter;
    private readonly Dictionary<string, Account> _byId = [];
    private readonly CancellationTokenSource _ending = new();
    private readonly Task _saving;
    private ulong _nextId, _reservedId;

    public Accounts(string folder)
    {
        _folder = folder;
        _counter = Path.Combine(folder, "next-id");
        Directory.CreateDirectory(folder);
        foreach (var path in Directory.EnumerateFiles(folder, "*" + Extension)) Load(path);
        var largest = All.SelectMany(LargestIds).DefaultIfEmpty(FirstId - 1).Max();
        _nextId = _reservedId = Math.Max(largest + 1, ReadCounter());
        _saving = SaveChanges();
    }

    public IReadOnlyCollection<Account> All => _byId.Values;

    public IEnumerable<Character> Characters => All.SelectMany(account => account.Characters);

    /// <summary>A number that nothing else has or ever had: for accounts, characters, items and mails.</summary>
    public ulong NewId()
    {
        if (_nextId == _reservedId)
        {
            _reservedId += IdBlock;
            File.WriteAllText(_counter, _reservedId.ToString(CultureInfo.InvariantCulture));
        }
        return _nextId++;
    }

    /// <summary>The account of a development id, made when it is asked for the first time.</summary>
    public Account SignIn(string id)
    {
        if (_byId.TryGetValue(id, out var account)) return account;
        account = new Account { Uid = NewId(), Id = id, IsChanged = true };
        account.Shared.SetKey(account.Uid);
        return _byId[id] = account;
    }

    public Character? FindCharacter(string name) =>
        Characters.FirstOrDefault(character => string.Equals(character.Name, name, StringComparison.OrdinalIgnoreCase));

    public Character? FindCharacter(CharacterUid uid) => Characters.FirstOrDefault(character => character.Uid == uid);

    /// <summary>Saves what is not saved yet.</summary>
    public async ValueTask DisposeAsync()
    {
        await _ending.CancelAsync();
        await _saving;
        await Save();
        _ending.Dispose();
    }

    private async Task SaveChanges()
    {
        while (!_ending.IsCancellationRequested)
        {
            await Task.Delay(s_savePeriod, _ending.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
            await Save();
        }
    }

    private async Task Save()
    {
        foreach (var account in All.Where(account => account.IsChanged).ToArray())
        {
            account.IsChanged = false;
            var bytes = AccountForm.Write(account);
            try
            {
                await Task.Run(() => SafeFile.Write(Path.Combine(_folder, account.Uid.Value.ToString(CultureInfo.InvariantCulture) + Extension), bytes));
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                account.IsChanged = true;
                GameService.Log.Error($"Account {account.Uid} is not saved", exception);
            }
        }
    }

    private void Load(string path)
    {
        try
        {
            var account = AccountForm.Read(File.ReadAllBytes(path));
            _byId[account.Id] = account;
        }
        catch (Exception exception)
        {
            // Kept under another name, so that nothing writes over what may still be rescued.
            GameService.Log.Error($"{path} cannot be read and is put aside", exception);
            File.Move(path, path + ".unreadable", overwrite: true);
        }
    }

    private ulong ReadCounter() =>
        File.Exists(_counter) && ulong.TryParse(File.ReadAllText(_counter), CultureInfo.InvariantCulture, out var next) ? next : FirstId;

    private static IEnumerable<ulong> LargestIds(Account account) =>
        account.Characters.Select(character => character.Uid.Value).Append(account.Uid.Value);
}
