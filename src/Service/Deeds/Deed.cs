using System.Diagnostics.CodeAnalysis;
using DB.game.pc.shared;

namespace Service;

/// <summary>
/// One change of the game: it happens whole or not at all, is kept, and only then told. It finds out by itself what its body
/// changed. <see cref="Deeds"/> carries it out.
/// </summary>
internal sealed class Deed(GameService service, Player? player)
{
    private readonly Dictionary<(Part Part, ulong Owner), Touched> _touched = [];
    private readonly long _number = ++service.LastDeed;
    private readonly List<Action> _firstNews = [], _news = [], _undoing = [];
    private bool _hasNewIds;
    private object? _pressed;

    public GameService Service => service;

    public Random Random => Random.Shared;

    public DateTime Now { get; } = service.Now;

    /// <summary>What belongs to the character in play.</summary>
    public Hand Mine => Of(Need(player?.Selected));

    public Hand Of(Character character) => new(this, character);

    public AccountRow RowOf(Account account) => Touch(Part.Account, account.Uid.Value, () => new Touched<AccountRow>(account.Row)).Thing;

    /// <summary>What all characters of an account share.</summary>
    public PCSharedTables SharedOf(Account account) => Touch(Part.Shared, account.Uid.Value, () => new TouchedSet<PCSharedTables>(
        account.Shared, changes => Listener(service.Online.GetValueOrDefault(account.Uid))?.Lobby.UpdatePCSharedTables(changes))).Thing;

    /// <summary>Goes on only when it is so; else nothing has happened.</summary>
    public static void Need([DoesNotReturnIf(false)] bool condition, eSERVER_ERROR otherwise = eSERVER_ERROR.FAILURE)
    {
        if (!condition) throw new Refusal(otherwise);
    }

    /// <summary>Goes on only when the thing is there.</summary>
    public static T Need<T>([NotNull] T? thing, eSERVER_ERROR otherwise = eSERVER_ERROR.FAILURE) where T : class => thing ?? throw new Refusal(otherwise);

    /// <summary>Refuses without a word what was pressed twice; for requests that can rightly be made again.</summary>
    public void Once(object what)
    {
        Need(player!.IsMeant(what), eSERVER_ERROR.FAILURE_IGNORE);
        _pressed = what;
    }

    /// <summary>A number that nothing else has or ever had.</summary>
    public ulong NewId()
    {
        _hasNewIds = true;
        return service.Numbers.Next();
    }

    /// <summary>Does something when all is kept: tells what no record says.</summary>
    public void Then(Action news) => _news.Add(news);

    /// <summary>As <see cref="Then"/>, but before the client hears of the changed records.</summary>
    public void First(Action news) => _firstNews.Add(news);

    /// <summary>As <see cref="Then"/>, for somebody who may be offline.</summary>
    public void Tell(CharacterUid whom, Action<OutGame.ClientCallbackPrx> news) => Then(() =>
    {
        if (service.FindPlayer(whom) is { } online) news(online.Lobby);
    });

    /// <summary>The player who is to hear what this deed has changed in his records.</summary>
    public Player? ListenerOf(CharacterUid character) => Listener(service.FindPlayer(character));

    /// <summary>Takes back what is in no record, such as an entry of a dictionary.</summary>
    public void Otherwise(Action undo) => _undoing.Add(undo);

    /// <summary>A thing that is kept by itself, to change it; null when there is none.</summary>
    public T? Touch<T>(Kept<T> all, ulong id) where T : Message, IMarked, new()
    {
        if (all.Find(id) is { } thing) Touch(all.Part, id, () => new Touched<T>(thing));
        return all.Find(id);
    }

    /// <summary>As <see cref="Touch{T}(Kept{T}, ulong)"/>; makes an empty set where there is none.</summary>
    public T TouchOrAdd<T>(Kept<T> all, ulong id) where T : RecordSet<T>, new()
    {
        if (Touch(all, id) is { } known) return known;
        var thing = RecordSet<T>.Create();
        Add(all, id, thing);
        return thing;
    }

    public void Add<T>(Kept<T> all, ulong id, T thing) where T : Message, IMarked, new()
    {
        all.Put(id, thing);
        Otherwise(() => all.Put(id, null));
        Touch(all.Part, id, () => new Touched<T>(thing)).IsNew = true;
    }

    public void Remove<T>(Kept<T> all, ulong id) where T : Message, IMarked, new()
    {
        if (all.Find(id) is not { } thing) return;
        Touch(all.Part, id, () => new Touched<T>(thing)).IsGone = true;
        all.Put(id, null);
        Otherwise(() => all.Put(id, thing));
    }

    /// <summary>Notes what a thing is like before it is changed for the first time.</summary>
    public T Touch<T>(Part part, ulong owner, Func<T> note) where T : Touched
    {
        if (!_touched.TryGetValue((part, owner), out var touched)) _touched[(part, owner)] = touched = note();
        return (T)touched;
    }

    /// <summary>Makes everything as it was before.</summary>
    public void Undo()
    {
        foreach (var undo in Enumerable.Reverse(_undoing)) undo();
        foreach (var touched in _touched.Values) touched.Restore();
    }

    /// <summary>Has the changes kept; then they are pushed, and the answer is given.</summary>
    public void Settle(Action<bool> answer)
    {
        if (_pressed is { } pressed) player!.NotePress(pressed);
        var rows = new List<StoredRow>();
        foreach (var ((part, owner), touched) in _touched)
            if (touched.Settle() && (part >= Part.Guild || !People.IsOne(owner))) rows.Add(new StoredRow(part, owner, touched.Body));
        if (_hasNewIds && rows.Count > 0) rows.Add(service.Numbers.Row);
        service.Store.Keep(new Store.Change(rows, Undo, isKept =>
        {
            // Nothing takes back what is kept, so whoever can hear of it does.
            if (isKept)
                foreach (var news in (Action[])[.. _firstNews, .. _touched.Values.Select(static touched => (Action)touched.Push), .. _news]) Routine.Try("Telling of a deed", news);
            answer(isKept);
        }));
    }

    /// <summary>Who has come meanwhile was told newer records than these.</summary>
    private Player? Listener(Player? player) => player?.LastDeedBefore < _number ? player : null;
}
