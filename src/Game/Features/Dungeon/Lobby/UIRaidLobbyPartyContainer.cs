/*
 * Shows one place of a raid party and owns the portrait drawn for whoever is in it. The scene
 * fills it with AddPartySlot or empties it with AddInviteSlot; both set Peer, and the other
 * methods go by that. Texts are refreshed on each call, while the portrait is drawn only for a
 * different member. The drawing comes back through a callback, which may find somebody else in the
 * place, so it asks IsShown before it takes the picture.
 */
using System.Globalization;
using System.Numerics;
using DB;
using Engine.Text;
using Engine.UI;
using MultiGame;
using UIExtension;

namespace Game;

/// <summary>A place of the party that gathers for a raid: somebody's picture, or that he can be invited.</summary>
public sealed partial class UIRaidLobbyPartyContainer : UIComponent
{
    private const int LevelText = 150020, ItemLevelText = 911000107;

    [Authored] private RawImage _portraitImage = null!;
    [Authored] private SceneObject _goParty = null!;
    [Authored] private SceneObject _goLeader = null!;
    [Authored] private TextGraphic _txtName = null!;
    [Authored] private TextGraphic _txtLevel = null!;
    [Authored] private SceneObject _guildInfo = null!;
    [Authored] private UI_DyeImage _imgGuildIcon = null!;
    [Authored] private TextGraphic _txtGuild_name = null!;
    [Authored] private TextGraphic _txtBattlePower = null!;
    [Authored] private TextGraphic _txtEquipItemAvgLevel = null!;
    [Authored] private Button _btnBan = null!;
    [Authored] private Button _btnInvite = null!;
    [Authored] private Button _btnOpenProfile = null!;
    [Authored] private PortraitRig portraitActorPrefab = null!;

    /// <summary>Where this place's rig stands in the world.</summary>
    [Authored] private Vector3 actorObjectPosition;

    private PortraitRig? _portraitActor;
    /// <summary>
    /// Belongs to this place from the moment the callback accepts it; ForgetPicture destroys it.
    /// </summary>
    private Texture? _picture;

    /// <summary>None for an empty place.</summary>
    public NetCharacter? Peer { get; private set; }

    private static QXPartyManager Party => Global.PartyManager;

    public void AddInviteSlot()
    {
        Peer = null;
        _goParty.SetActive(false);
        _btnBan.Show(false);
        // Only the leader is offered the button, so a change of leader has to call this method
        // again for empty places.
        _btnInvite.Show(Party.IsMeLeader());
        ForgetPicture();
    }

    public void AddPartySlot(NetCharacter peer)
    {
        // What is known of him may change; his picture stays.
        var isSame = IsShown(peer);
        // IsShown compares with Peer, so it must be asked before this line; asked after it, a
        // newcomer would pass as already shown and get no picture of his own.
        Peer = peer;
        _goParty.SetActive(true);
        _btnInvite.Show(false);
        _txtLevel.SetText(LevelText, peer.level);
        var player = peer as NetPlayer;
        _txtName.Text = player is null ? TextExtension.GetNickName(peer.name_index) : Markup.Plain(player.name);
        // For a mercenary the power is worked out from his tblID. The digits are grouped the same
        // in every language, 12345 as 12,345.
        _txtBattlePower.Text = (player?.CharacterInfo.BattlePower ?? Utility.CalculateMercenaryBattlePower(peer.tblID)).ToString("n0", CultureInfo.InvariantCulture);
        _txtEquipItemAvgLevel.Text = player is null ? "" : TextExtension.GetText(ItemLevelText, MathEx.TruncateF2(SharedProcess.CalculateAvgEquipItemLevel(player.equipment)));
        ShowGuild(player?.guild_info);
        UpdateLeader();
        _btnOpenProfile.Show(player is not null && player.CharacterUID != RecordHost.Player.character_uid);
        if (isSame) return;
        ForgetPicture();
        Draw(peer);
    }

    public void UpdateLeader()
    {
        if (Party.PartyInfo is not { } room) return;
        var isLeader = Peer is NetPlayer player && player.CharacterUID == room.owner_character_uid;
        _goLeader.SetActive(isLeader);
        _btnBan.Offer(Party.IsMeLeader() && !isLeader, () => Party.AskToBan(Peer!.networkSceneID.Value));
    }

    /// <summary>
    /// The rig is copied without a parent and stands in the world, so the scene must switch it
    /// along with itself.
    /// </summary>
    public void SetPortraitActorEnable(bool enable) => _portraitActor.Show(enable);

    protected override void OnCreated()
    {
        _btnInvite.OnClick.Set(static () => Global.UIManager.OpenUI<UIPartyInvitePopup>(false));
        _btnOpenProfile.OnClick.Set(() =>
        {
            if (Peer is NetPlayer player) OtherCharacterProfileManager.ShowOtherCharacterProfile(player.CharacterUID, null, null);
        });
        ForgetPicture();
    }

    protected override void OnDestroyed()
    {
        if (_portraitActor) EngineObject.Destroy(_portraitActor.Owner);
        ForgetPicture();
    }

    private void ShowGuild(CharacterGuildInfo? guild)
    {
        // A null guild fails the pattern, which is why the ! below holds; an empty name or a uid
        // of 0 also counts as no guild.
        var hasGuild = guild is { guild_name.Length: > 0 } && guild.guild_uid != 0;
        _guildInfo.SetActive(hasGuild);
        if (!hasGuild) return;
        _txtGuild_name.Text = Markup.Plain(guild!.guild_name);
        GuildManager.SetGuildEmblem(_imgGuildIcon, guild.guild_mark);
    }

    /// <summary>
    /// Compares who it is and not the object, so a member who arrives as a new object keeps his
    /// picture. An empty place, or a player against a mercenary, gives false.
    /// </summary>
    private bool IsShown(NetCharacter other) => (Peer, other) switch
    {
        (NetPlayer one, NetPlayer same) => one.CharacterUID == same.CharacterUID,
        (NetMercenary one, NetMercenary same) => one.tblID == same.tblID,
        _ => false,
    };

    private static CharacterAppearanceInfo? LookOf(NetCharacter peer) => peer switch
    {
        NetPlayer player => new CharacterAppearanceInfo((eCharacterClassType)player.tblID, player.equipment, player.costumeEquipment, player.customizing),
        NetMercenary when TBL.Mercenary.Mercenary.Map_.TryGetValue(peer.tblID, out var row) => CharacterAppearanceInfo.OfMercenary(row),
        _ => null,
    };

    private void Draw(NetCharacter peer)
    {
        // Without a look, as for a mercenary with no table row, the place stays without a picture,
        // because AddPartySlot has already removed the old one.
        if (LookOf(peer) is not { } look) return;
        if (_portraitActor == null)
        {
            _portraitActor = portraitActorPrefab.Copy();
            _portraitActor.Transform.Position = actorObjectPosition;
        }
        _portraitActor.Draw(look, picture =>
        {
            // He may have left while he was dressed.
            if (this && IsShown(peer))
            {
                ForgetPicture();
                _portraitImage.Texture = _picture = picture;
                _portraitImage.Show(true);
            }
            else
            {
                EngineObject.Destroy(picture);
            }
        });
    }

    private void ForgetPicture()
    {
        // OnDestroyed comes here too, when the image may be gone already. The texture is taken off
        // the image before it is destroyed, so the image is not left with a dead one.
        if (_portraitImage)
        {
            _portraitImage.Show(false);
            _portraitImage.Texture = null;
        }
        if (_picture) EngineObject.Destroy(_picture);
        _picture = null;
    }
}
