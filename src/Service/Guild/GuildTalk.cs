using DB.game.guild;

namespace Service;

/// <summary>
/// What people without a player say in their guild: they welcome who joins, answer whom no player answers, and now and then tell of a new level.
/// </summary>
internal sealed class GuildTalk(GameService service)
{
    /// <summary>Only such levels are worth a word.</summary>
    private const int RoundLevel = 5;

    /// <summary>Who is asked needs a while, and leaves the first word to players.</summary>
    private static readonly TimeSpan s_hesitation = TimeSpan.FromSeconds(9), s_silence = TimeSpan.FromMinutes(2);

    private static readonly Notice[]
        s_welcomes =
        [
            new("Welcome. Take any chair but the wet one.", "어서 오세요. 젖은 의자만 빼고 아무 데나 앉으세요."),
            new("Welcome. There is soup. There was soup.", "어서 오세요. 수프가 있어요. 있었어요."),
            new("New here? So was I. It wears off.", "처음이세요? 저도 그랬어요. 곧 나아요."),
            new("Hello. The hook by the door is yours. The coat on it is not.", "안녕하세요. 문 옆 옷걸이는 쓰셔도 돼요. 거기 걸린 외투는 안 되고요."),
        ],
        s_arrivals =
        [
            new("Good evening. I was told there would be chairs.", "안녕하세요. 의자가 있다고 들었어요."),
            new("Hello. I have brought a spoon, in case.", "안녕하세요. 혹시 몰라서 숟가락을 가져왔어요."),
            new("Hello. Your door is heavier than it looks.", "안녕하세요. 문이 보기보다 무겁네요."),
            new("So this is it. I had imagined more rope.", "여기군요. 밧줄이 더 많을 줄 알았어요."),
        ],
        s_answers =
        [
            new("Here. Both hands full of crab, but here.", "여기 있어요. 양손에 게를 들고 있지만, 있어요."),
            new("I was about to say that. Then there was a biscuit.", "저도 그 말을 하려던 참이었어요. 그런데 비스킷이 있어서요."),
            new("Heard you. If it is a dungeon, ask me along.", "들었어요. 던전이라면 저도 불러 주세요."),
            new("The kettle agrees with you.", "주전자도 같은 생각이래요."),
            new("I have read that twice. It was better the second time.", "두 번 읽었어요. 두 번째가 더 좋았어요."),
            new("Yes. Unless it was a question.", "네. 질문이 아니었다면요."),
            new("One moment. Something is holding on to my boot.", "잠깐만요. 뭔가가 제 장화를 붙잡고 있어요."),
        ],
        s_levels =
        [
            new("Level {0}. My boots noticed first.", "레벨 {0}. 장화가 먼저 알아챘어요."),
            new("Level {0}. I had to tell somebody, and the crab had left.", "레벨 {0}. 누구한테든 말하고 싶었는데, 게는 벌써 갔어요."),
            new("Level {0}. The hat still fits.", "레벨 {0}. 모자는 아직 맞아요."),
        ];

    /// <summary>The next word in each guild.</summary>
    private readonly Dictionary<GuildUid, Remark> _due = [];
    private readonly Dictionary<GuildUid, DateTime> _lastAnswers = [];

    /// <summary>Counts on, so that nothing is said twice in a row.</summary>
    private int _said = Random.Shared.Next(100);

    /// <summary>Somebody has joined.</summary>
    public void Greet(GuildTables guild, Character newcomer) =>
        _due[guild.info.guild_uid] = People.IsOne(newcomer.Uid) ? new(Soon, newcomer.Uid, newcomer, s_arrivals) : new(Soon, newcomer.Uid, null, s_welcomes);

    /// <summary>A player has said something. As long as players answer each other, nobody else does.</summary>
    public void Hear(GuildUid guild, CharacterUid speaker)
    {
        if (_due.Remove(guild, out var due) && due.To != speaker || service.Now - _lastAnswers.GetValueOrDefault(guild) < s_silence) return;
        _due[guild] = new(Soon, speaker, null, s_answers);
    }

    /// <summary>Somebody without a player has reached a level.</summary>
    public void Tell(GuildTables guild, Character risen)
    {
        if (risen.Tables.character.level % RoundLevel == 0 && service.People.IsAbout(risen.Uid, service.Now)) _due.TryAdd(guild.info.guild_uid, new(Soon, risen.Uid, risen, s_levels));
    }

    public void Step(GuildTables guild)
    {
        var uid = guild.info.guild_uid;
        if (!_due.TryGetValue(uid, out var due) || due.When > service.Now) return;
        _due.Remove(uid);
        if ((due.By ?? FindSpeaker(guild)) is not { } speaker) return;
        if (due.Lines == s_answers) _lastAnswers[uid] = service.Now;
        service.Chat.Say(uid, speaker, due.Lines[_said++ % due.Lines.Length]);
    }

    private DateTime Soon => service.Now + s_hesitation;

    private Character? FindSpeaker(GuildTables guild)
    {
        var present = guild.guild_member_list.FindAll(static member => member.is_online && People.IsOne(member.character_uid));
        return present.Count == 0 ? null : service.People.Find(present[Random.Shared.Next(present.Count)].character_uid);
    }

    /// <param name="To">Whom it answers, or whom it is about.</param>
    /// <param name="By">Null for anybody who is there.</param>
    private sealed record Remark(DateTime When, CharacterUid To, Character? By, Notice[] Lines);
}
