using System.Numerics;
using DB.game;
using Engine.UI;
using MultiGame;
using TBL.PathInfoTable;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

/// <summary>The stage on which the members of a party stand, each above his place on the screen.</summary>
public sealed partial class UIDungeonLobbyCharacterSlot : Component
{
    private const float WideScreen = 1.5f;

    /// <summary>Far above the world, so that no other camera sees it.</summary>
    private static readonly Vector3 s_place = new(0, 600, 0);

    [Authored] private Camera _Camera = null!;
    [Authored] private SceneObject? heroModeBG;
    [Authored] private Transform[] _trnPartySlots = [];
    [Authored] private Transform _trnSoloSlot = null!;

    /// <summary>Air and sun, for where the world's are those of a battle.</summary>
    [Authored] private SceneObject[] _ownLight = [];

    /// <summary>Follows the middle one.</summary>
    [Waiting("The light of the hall stands still.")]
    [Authored] private Transform? _envObject;
    [Authored] private float _actorDistanceFromCamera = 6.5f;

    private readonly SortedDictionary<int, ActorObject> _actorList = [];
    private readonly Dictionary<int, Guardian> _guardianList = [];
    private bool _isPartyMode = true;

    /// <summary>The pixels at which rectangles of a screen stand.</summary>
    /// <param name="camera">The canvas's camera; none for one that lies above everything.</param>
    public static Vector2[] GetScreenPoint(Rect[] trns, Camera? camera) => Array.ConvertAll(trns, rect => Rect.ToScreen(rect.Position, camera));

    public void InitializeWidget() => Owner.SetActive(true);

    /// <param name="isParty">Several stand beside each other; otherwise one stands alone.</param>
    public void Initialize(bool isParty)
    {
        _isPartyMode = isParty;
        _trnSoloSlot.Show(!isParty);
        foreach (var place in _trnPartySlots) place.Show(isParty);
    }

    /// <summary>Moves the places to where the screen has room for them.</summary>
    public void SetParentModel(Vector2[] trns)
    {
        Transform.Position = s_place;
        for (var i = 0; i < _trnPartySlots.Length && i < trns.Length; i++)
            _trnPartySlots[i].Position = _Camera.ScreenToWorld(new Vector3(trns[i], _actorDistanceFromCamera));
    }

    public void UpdateParentModel()
    {
        foreach (var (place, body) in _actorList) Place(body, place);
    }

    public void SetHeroModeBG(bool active) => heroModeBG.Show(active);

    /// <summary>Shows a player with his guardian.</summary>
    public void InitParty(NetPlayer peerInfo, int slotIndex)
    {
        if (Array.Find(PlayerClass.Array_, row => row.ClassType == (eCharacterClassType)peerInfo.tblID) is not { } row
            || CharacterPath.Find(row.Resource_Path_ID) is not { } path) return;
        var look = peerInfo.type == eObjectType.PLAYER
            ? new CharacterAppearanceInfo(row.ClassType, peerInfo.equipment, peerInfo.costumeEquipment, peerInfo.customizing) : null;
        var body = Show(slotIndex, eObjectType.PLAYER, row.Resource_Path_ID, look, path.UIControllerPath);
        var guardian = peerInfo.GuardianInfo;
        if (guardian is { GuardianID: > 0 } && GuardianCreateHelper.CreateGuardian(
                body, row.ClassType, guardian.GuardianID, guardian.Level, guardian.PassiveLevel, eObjectLayer.UIModel) is { } companion)
        {
            // The usual shoulder is behind the weapon, and with the first in line at the edge of the screen.
            companion.Elsewhere = companion.Place with { X = -companion.Place.X };
            _guardianList[slotIndex] = companion;
        }
    }

    /// <summary>Shows hired help.</summary>
    public void InitParty(NetMercenary peerInfo)
    {
        if (TBL.Mercenary.Mercenary.Map_.TryGetValue(peerInfo.tblID, out var row) && CharacterPath.Find(row.ResorucePath) is not null)
            Show(peerInfo.networkSceneID.Value, eObjectType.MERCENARY, row.ResorucePath, CharacterAppearanceInfo.OfMercenary(row), "");
    }

    public void RemoveParty(int slot)
    {
        if (_actorList.Remove(slot, out var body) && body) Global.ObjectManager.Destroy(body, true);
        if (_guardianList.Remove(slot, out var guardian) && guardian) guardian.Release(false);
    }

    protected override void OnCreated()
    {
        Transform.Position = s_place;
        SetHeroModeBG(false);
        if (Global.GameManager.IngameSetting.WorldType is not (eWorldType.Dungeon or eWorldType.Raid)) return;
        // Nobody goes back into the battle that he came from.
        if (Light.Sun.Live() is { } sun) sun.Enabled = false;
        _ownLight.Show(true);
    }

    protected override void OnDestroyed()
    {
        foreach (var slot in _actorList.Keys.ToArray()) RemoveParty(slot);
    }

    private ActorObject Show(int slot, eObjectType type, int path, CharacterAppearanceInfo? look, string controller)
    {
        RemoveParty(slot);
        var body = Global.CharacterManager.SpawnActorObject(-1, type, eObjectLayer.UIModel, path, look, controller, false, true);
        if (body == null) throw new InvalidOperationException("GetCharacterObject Fail");
        _actorList[slot] = body;
        Place(body, slot);
        if (_envObject) _envObject.Position = _actorList.Values.ElementAt(_actorList.Count / 2).Transform.Position;
        Owner.SetActive(true);
        return body;
    }

    /// <summary>All are equally far from the camera, and stand on the ground.</summary>
    private void Place(ActorObject body, int slot)
    {
        var anchor = _isPartyMode && slot < _trnPartySlots.Length ? _trnPartySlots[slot] : _trnSoloSlot;
        var pixel = _Camera.WorldToScreen(anchor.Position);
        var ray = _Camera.ScreenToRay(new Vector2(pixel.X, pixel.Y));
        body.Transform.Position = ray.At(_actorDistanceFromCamera) with { Y = Transform.Position.Y };
        body.Transform.WorldRotation = anchor.WorldRotation;
        body.Transform.LocalScale = new Vector3((float)Screen.Width / Screen.Height > WideScreen ? 0.9f : 0.8f);
    }
}
