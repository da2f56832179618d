/*
 * Fills one row of a list from a PlayerFacts value. Show keeps the value and writes each part
 * anew, hiding or emptying what is null, so that a row used again keeps nothing of the player
 * before. ShowFace and ShowNote may be called after Show to replace the picture and the line below
 * the name. The press handler is set on creation and reads Player only when pressed, so it follows
 * later calls of Show.
 */
using System.Globalization;
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Somebody in a list. A press shows what he wears; the buttons at the right belong to the list.</summary>
public sealed partial class PlayerRow : UIComponent
{
    [Authored] private TextGraphic _rank = null!;
    [Authored] private Image _class = null!;
    [Authored] private TextGraphic _level = null!;
    [Authored] private SceneObject _online = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private UI_DyeImage _emblem = null!;
    [Authored] private TextGraphic _guild = null!;
    [Authored] private SceneObject _power = null!;
    [Authored] private TextGraphic _powerValue = null!;
    [Authored] private Button _button = null!;

    /// <summary>Who is shown.</summary>
    public PlayerFacts Player { get; private set; }

    public void Show(PlayerFacts player)
    {
        Player = player;
        _rank.Show(player.Rank is not null);
        _rank.Text = Write(player.Rank);
        ShowFace(Global.GameManager.IngameSetting.GetClassMarkSprite(player.Class, isBig: true));
        _level.Text = Write(player.Level);
        // Null, for unknown, leaves the mark off just as false does.
        _online.SetActive(player.IsOnline == true);
        _name.Text = Markup.Plain(player.Name);
        // A guild Foo reads "< Foo >"; null or empty gives an empty note, which hides the line.
        ShowNote(string.IsNullOrEmpty(player.Guild) ? "" : $"< {Markup.Plain(player.Guild)} >");
        _emblem.Show(player.GuildMark > 0);
        if (player.GuildMark > 0) GuildManager.SetGuildEmblem(_emblem, player.GuildMark);
        _power.SetActive(player.BattlePower is not null);
        _powerValue.Text = Write(player.BattlePower);
    }

    /// <summary>For who has no class, as hired help.</summary>
    public void ShowFace(Sprite? face) => _class.ShowSprite(face);

    /// <summary>What stands below the name in the guild's place.</summary>
    public void ShowNote(string note)
    {
        _guild.Show(note.Length > 0);
        _guild.Text = note;
    }

    protected override void OnCreated() => _button.OnClick.Set(() =>
    {
        if (Player.Uid != 0) OtherCharacterProfileManager.ShowOtherCharacterProfile(Player.Uid, this);
    });

    /// <summary>
    /// 1234567 becomes "1,234,567" whatever the system's language; null becomes an empty text.
    /// </summary>
    private static string Write(int? number) => number?.ToString("N0", CultureInfo.InvariantCulture) ?? "";
}
