using System.Numerics;
using Engine.UI;
using TBL.GuildTable;
using UIExtension;
using static Game.UIMinimap;

namespace Game;

/// <summary>One icon of a map. It stands at a fixed place, or follows an object of the world and goes when that one dies or leaves.</summary>
public sealed partial class UIMinimapIcon : UIComponent
{
    private static readonly Color s_fallen = new(0.5f, 0.5f, 0.5f), s_ownTeam = new(0, 0, 1), s_otherTeam = new(1, 0, 0);

    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic? _name;
    [Authored] private Image? _quest;

    /// <summary>Changes places with the icon's sprite while it is a target.</summary>
    [Authored] private Sprite? _targetChanged;
    [Authored] private SceneObject? _selected;
    [Authored] private Image? _colorImage;

    /// <summary>Seconds between two looks at the object; the own character is followed in every frame.</summary>
    [Authored] private float _updateInterval = 0.1f;

    private UIMinimap _minimap = null!;
    private Transform? _worldTransform;
    private Vector3 _worldPosition;
    private Sprite? _basicSprite;
    private double _nextUpdate;
    private bool _isTarget;
    private int _targetZoneId = -1;
    private eWorldType _worldType = eWorldType.NONE;

    /// <summary>Called when the icon is destroyed.</summary>
    public event Action? OnDestroyComplete;

    public IconType Type { get; private set; }

    /// <summary>Stays for ever. Taken back, it lets the icon go at its next look, since it has nothing to follow.</summary>
    public bool IsStatic { get; set; }

    public Commander? OwnerCommander { get; private set; }

    /// <summary>The icon points where its object looks.</summary>
    public bool UpdateDirection => !IsStatic && Type is IconType.PC or IconType.AirPlane;

    /// <summary>Where the name stands, on maps that show names.</summary>
    public TextGraphic? NameText => _name.Live();

    /// <summary>The sign of a quest, while one is shown.</summary>
    public Sprite? QuestSprite => _quest && _quest.Owner.ActiveSelf ? _quest.Sprite : null;

    public bool IsTarget
    {
        get => _isTarget;
        set
        {
            if (value == _isTarget || _icon == null || _targetChanged == null) return;
            (_icon.Sprite, _targetChanged, _isTarget) = (_targetChanged, _icon.Sprite, value);
        }
    }

    /// <summary>Follows an object.</summary>
    /// <param name="targetZoneId">Where a portal leads, with <paramref name="worldType"/>.</param>
    public void Initialize(
        IconType iconType, UIMinimap minimap, Transform worldTransform, string iconSpriteName, string worldObjectName, int targetZoneId, eWorldType worldType)
    {
        Initialize(iconType, minimap, worldTransform.Position, iconSpriteName, worldObjectName, targetZoneId, worldType);
        (IsStatic, _worldTransform, OwnerCommander) = (false, worldTransform, worldTransform.GetComponent<Commander>());
        if (_icon && iconSpriteName.Length > 0 && FindSprite(iconSpriteName) == null && Global.UIManager.GetIconSprite(iconSpriteName, true) is { } other)
            _icon.Sprite = other;
        Follow();
    }

    /// <summary>Stands at a place.</summary>
    public void Initialize(
        IconType iconType, UIMinimap minimap, Vector3 position, string iconSpriteName, string worldObjectName, int targetZoneId, eWorldType worldType)
    {
        (Type, _minimap, IsStatic, _worldPosition) = (iconType, minimap, true, position);
        (_targetZoneId, _worldType, _basicSprite) = (targetZoneId, worldType, _icon.Live()?.Sprite);
        UpdateIconSprite(iconSpriteName);
        _name.SetText(Engine.Text.Markup.Plain(worldObjectName));
        SetSelected(false);
        UpdatePosition(position);
    }

    public void UpdatePosition(Vector3 worldPosition) => Rect.AnchoredPosition = _minimap.CalcWorldToUIPos(worldPosition);

    public bool Follows(Component thing) => !IsStatic && _worldTransform == thing.Transform;

    /// <summary>Shows another sprite; an empty name brings back the template's.</summary>
    public void UpdateIconSprite(string iconSpriteName_)
    {
        if (_icon && (iconSpriteName_.Length == 0 ? _basicSprite : FindSprite(iconSpriteName_)).Live() is { } sprite) _icon.Sprite = sprite;
    }

    /// <summary>Shows the sign that a name plate shows.</summary>
    public void ChangedQuestIcon(Image? questImage)
    {
        if (_quest == null) return;
        _quest.Owner.SetActive(questImage && questImage.Owner.ActiveSelf);
        _quest.Sprite = questImage.Live()?.Sprite;
    }

    public void SetSelected(bool selected) => _selected.Show(selected);

    public void SetColor(Color color)
    {
        if (_colorImage) _colorImage.Color = color;
    }

    /// <summary>Lets the own character walk to the prop or portal.</summary>
    /// <param name="zoneId_">The zone that the map shows.</param>
    public void Move(int zoneId_)
    {
        if (Type != IconType.Prop) return;
        if (_worldTransform.Live()?.GetComponent<QXProp>() is QXInteractProp or QXDestroyProp) ZoneTravel.WalkTo(zoneId_, _worldPosition);
        else ZoneTravel.WalkToPortal(zoneId_, _worldPosition, _targetZoneId, _worldType);
    }

    protected override void OnLateFrame()
    {
        if (!IsStatic && (Type == IconType.PC || Clock.UnscaledTime >= _nextUpdate)) Follow();
    }

    protected override void OnDestroyed() => OnDestroyComplete?.Invoke();

    private static Sprite? FindSprite(string name) => Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, name, pooling: true);

    private void Follow()
    {
        _nextUpdate = Clock.UnscaledTime + _updateInterval;
        if (_worldTransform == null || OwnerCommander && OwnerCommander.Battle.IsDeathState)
        {
            DestroyNow(Owner);
            return;
        }
        UpdatePosition(_worldTransform.Position);
        if (UpdateDirection) Turn(Transform, Heading(_worldTransform.Forward));
        if (GuildManager.MineWarInfo._isInMineWar && _icon && OwnerCommander) ShowSideInMineWar(_icon, OwnerCommander);
    }

    private void ShowSideInMineWar(Image icon, Commander character)
    {
        var isElite = Type is IconType.OurGuildElite or IconType.EnemyGuildElite;
        if (!isElite && Type is not (IconType.OurGuildMineWarPlayer or IconType.EnemyGuildMineWarPlayer)) return;
        icon.Color = isElite && IsMoribund(character) ? s_fallen : IsOfOwnTeam(character) ? s_ownTeam : s_otherTeam;
    }

    private static bool IsMoribund(Commander elite)
    {
        if (MineWarInfo.Array_ is not [var war, ..]) return false;
        foreach (var (buff, _) in elite.Battle.BuffList)
            if (TBL.Buff.BuffInfo.Map_.TryGetValue(buff.TableIDX, out var row) && row.GroupID == war.EliteMoribundBuffGroupID) return true;
        return false;
    }
}
