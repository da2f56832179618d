/*
 * Decides which name, sub name, title and guild the plate carries, and in which colours.
 * UpdateInfo comes in through SetDisplayNameInfo, which does the names first and the guild after;
 * OnEnabled renews the guild alone. The texts are only written here: the valid flags record what
 * is fit to be seen, and Show reads them when the plate is placed to switch the objects on or off.
 * A text left from earlier thus stays hidden while its flag is false.
 */
using Engine.Text;
using Engine.UI;
using MultiGame;
using TBL.NPCTable;
using TBL.Title;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

// What a character is called, by what it is and by whose side it is on.
public sealed partial class IngameHudWidget
{
    /// <summary>
    /// A display name that contains this counts as no name, so SetName keeps it off the plate.
    /// </summary>
    private const string MissingWord = "Failed Word String:";
    private static readonly Color s_ownHealth = new(0.34f, 0.83f, 0.48f);
    private static readonly Color s_friendlyHealth = new(0.36f, 0.66f, 1);
    private static readonly Color s_hostileHealth = new(0.93f, 0.33f, 0.28f);

    [Authored] private SceneObject characterNameObj = null!;
    [Authored] private TextGraphic characterNameText = null!;
    [Authored] private TextGraphic characterSubNameText = null!;
    [Authored] private TextGraphic characterTitleText = null!;
    [Authored] private UISpriteAnimation characterTitleEffect01 = null!;
    [Authored] private UISpriteAnimation characterTitleEffect02 = null!;

    /// <summary>Between name and title.</summary>
    [Authored] private SceneObject characterNameSpacing = null!;
    [Authored] private SceneObject _guildInfo = null!;
    [Authored] private UI_DyeImage _guildEmblem = null!;
    [Authored] private TextGraphic _guildName = null!;

    [Authored] private Color playerNameTextColor = Color.White;
    [Authored] private Color partyTextColor = new(0, 0, 1);
    [Authored] private Color npcNameTextColor = new(1, 1, 0);
    [Authored] private Color enemyNameTextColor = new(1, 0, 0);

    /// <summary>Of neutral players, and of monsters that leave others alone.</summary>
    [Authored] private Color enemyNameTextColor2 = new(0.8f, 0.8f, 0.8f);
    [Authored] private Color titleNameTextColor = new(0.74f, 0.27f, 0.09f);
    [Authored] private Color guildNameTextColor = new(0.2f, 0.33f, 0.8f);

    /// <summary>
    /// These say what there is to show, not what is shown: Show also asks for the distance,
    /// _showNames and, for some parts, _showCC.
    /// </summary>
    private bool _validName;
    private bool _validSubName;
    private bool _vaildGuildName;
    private bool _validTitleName;
    private bool _validTitleEffect;

    private void SetDisplayNameInfo()
    {
        if (Owner.Live() is { } owner) SetNames(owner);
        SetDisplayGuildNameInfo();
    }

    /// <summary>
    /// Picks the source by the kind of object: monsters, summons and NPCs take their sub name from
    /// a table row found by tableIDX, players take their title from the peer.
    /// </summary>
    private void SetNames(Commander owner)
    {
        switch (owner._objectType)
        {
            case eObjectType.MONSTER or eObjectType.SUMMON:
                if (!MonsterRow.Map_.TryGetValue(owner.tableIDX, out var monster)) return;
                // Side comes before temper: a monster that is no enemy gets the party colour even
                // if its row is offensive. Only among enemies does IsOffensive choose between the
                // two enemy colours.
                SetName(owner, owner.Stat.Kind != EPlayerKind.Enemy ? partyTextColor : monster.IsOffensive ? enemyNameTextColor : enemyNameTextColor2);
                if (_hpFill) _hpFill.Color = owner.Stat.Kind != EPlayerKind.Enemy ? s_friendlyHealth : s_hostileHealth;
                SetSubName(monster.Title);
                ClearTitle();
                break;
            case eObjectType.PLAYER:
                SetPlayerName(owner);
                // Zero only lowers the flag, so a sub name written earlier no longer shows.
                SetSubName(0);
                // A peer without CharacterInfo gives 0, which clears the title.
                if (owner._peerInfo is NetPlayer peer) SetTitle(peer.CharacterInfo?.TitleID ?? 0);
                break;
            case eObjectType.NPC:
                if (!NPC.Map_.TryGetValue(owner.tableIDX, out var person)) return;
                SetName(owner, npcNameTextColor);
                SetSubName(person.Title);
                ClearTitle();
                // Does nothing when an icon already hangs there, so repeated updates do not pile
                // up copies.
                LoadNpcIcon(person);
                break;
            default:
                _validName = _validSubName = false;
                ClearTitle();
                HideNpcIcon();
                break;
        }
    }

    /// <summary>
    /// The player's own character is asked for first, so its side does not matter. A side that is
    /// not listed takes the NPC name colour and keeps the colour the health bar has now.
    /// </summary>
    private void SetPlayerName(Commander owner)
    {
        var (name, health) = owner.IsMyPlayerCommander() ? (playerNameTextColor, s_ownHealth) : owner.Stat.Kind switch
        {
            EPlayerKind.Neutral => (enemyNameTextColor2, s_friendlyHealth),
            EPlayerKind.Enemy => (enemyNameTextColor, s_hostileHealth),
            EPlayerKind.Our => (partyTextColor, s_friendlyHealth),
            _ => (npcNameTextColor, _hpFill.Live()?.Color ?? s_friendlyHealth),
        };
        SetName(owner, name);
        _hpFill.Color = health;
    }

    private void SetName(Commander owner, Color color)
    {
        // A missing name becomes an empty one, which fails the length test below and is not shown.
        var name = owner.displayName?.Trim() ?? "";
        _validName = name.Length > 0 && !name.Contains(MissingWord);
        Write(characterNameText, Markup.Plain(name), color);
    }

    /// <summary>
    /// Takes a text id; 0 or less means that there is no sub name, and the label keeps its old
    /// words unseen.
    /// </summary>
    private void SetSubName(int text)
    {
        _validSubName = text > 0;
        if (_validSubName) Write(characterSubNameText, TextExtension.GetText(text), titleNameTextColor);
    }

    private void ClearTitle() => _validTitleName = _validTitleEffect = false;

    /// <summary>A title that the tables do not know leaves the one that stands there.</summary>
    private void SetTitle(short id)
    {
        if (id < 1) ClearTitle();
        else if (TitleTable.Map_.TryGetValue(id, out var title)) SetTitle(title);
    }

    /// <summary>
    /// Writes the title, then its decoration, then puts the row in order. The flag for the effect
    /// follows the result of Decorate, so a title without decoration also hides one left by the
    /// title before.
    /// </summary>
    private void SetTitle(TitleTable title)
    {
        _validTitleName = true;
        if (characterTitleText)
        {
            characterTitleText.Text = title.GetTitleColorName();
            characterTitleText.Bold = title.IsBold;
        }
        _validTitleEffect = Decorate(title.DecoPath);
        // Before the name or after it, with the decoration on both sides.
        ReadOnlySpan<Component?> row = title.Suffix
            ? [characterNameText, characterNameSpacing.Live()?.Transform, characterTitleEffect01, characterTitleText, characterTitleEffect02]
            : [characterTitleEffect01, characterTitleText, characterTitleEffect02, characterNameSpacing.Live()?.Transform, characterNameText];
        // Each part goes behind all its siblings in turn, so the row ends in the order of the
        // list. With a suffix title the name comes first and the second effect last. Parts that
        // are missing are passed over.
        foreach (var part in row)
            if (part) part.Transform.SetAsLastSibling();
    }

    /// <summary>
    /// True only if the asset loads and carries animation data; both effects then play the same
    /// decoration.
    /// </summary>
    private bool Decorate(string path)
    {
        if (path.Length == 0) return false;
        if (UIManager.LoadAsset<SceneObject>(path, isBuiltIn: false)?.GetComponent<UISpriteAnimationData>() is not { } decoration) return false;
        characterTitleEffect01.StartAnimation(decoration);
        characterTitleEffect02.StartAnimation(decoration);
        return true;
    }

    private void SetDisplayGuildNameInfo()
    {
        // Lowered first, so that each early return below leaves the guild hidden.
        _vaildGuildName = false;
        if (Owner.Live() is not { } owner || !owner.IsPlayer()) return;
        // A peer that is no NetPlayer becomes null, for which FindGuild gives mark 0 and no name;
        // the next line turns that away.
        var (mark, name) = owner.IsMyPlayerCommander() ? FindOwnGuild() : FindGuild(owner._peerInfo as NetPlayer);
        if (mark <= 0 || string.IsNullOrEmpty(name)) return;
        _vaildGuildName = true;
        Write(_guildName, Markup.Plain(name.Trim()), guildNameTextColor);
        if (_guildEmblem) GuildManager.SetGuildEmblem(_guildEmblem, mark);
    }

    private static (int Mark, string? Name) FindOwnGuild() =>
        GuildManager.HasGuild() && GuildManager.Info?.guild_info is { } guild ? (guild.guild_mark, guild.guild_name) : default;

    /// <summary>
    /// A guild_uid of 0 counts as belonging to no guild, even where guild_info is there.
    /// </summary>
    private static (int Mark, string? Name) FindGuild(NetPlayer? peer) =>
        peer?.guild_info is { } guild && guild.guild_uid != 0 ? (guild.guild_mark, guild.guild_name) : default;

    private static void Write(TextGraphic? label, string text, Color color)
    {
        if (label == null) return;
        label.Text = text;
        label.Color = color;
    }
}
