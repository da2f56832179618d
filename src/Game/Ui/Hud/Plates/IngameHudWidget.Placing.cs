using System.Numerics;
using Engine.UI;

namespace Game;

// Where the plate stands on the screen, and what of it shows from there.
public sealed partial class IngameHudWidget
{
    /// <summary>Heads nod and bob; plates follow at once only what is more: a change of size or of posture.</summary>
    private const float Nod = 0.25f;
    private const float NoddingSpeed = 0.8f;

    /// <summary>Pixels by which a head may shift before the plate follows it to the next whole one.</summary>
    private const float Tremor = 0.75f;

    /// <summary>The last share of the distance at which plates are seen, over which they fade.</summary>
    internal const float FadingShare = 0.3f;
    private const float SettlingSpeed = 9;

    /// <summary>All that fades with the distance: everything but speech.</summary>
    [Authored] private CanvasGroup _info = null!;

    private float _height;
    private Vector2 _pixel;

    /// <summary>Where the plate stands for that pixel with all of it on the page.</summary>
    private Vector2 _place;
    private Vector2 _size;

    /// <summary>Of what the character says; nothing while it is silent.</summary>
    private Vector2 _speech;
    private float _shownLift;

    /// <summary>How much of the plate the distance leaves, and how much of that there is room for.</summary>
    private float _clearness;
    private float _room = 1;
    private float _hearing = 1;

    /// <summary>How far in front of the camera the character stands.</summary>
    public float widgetWorldPosZ { get; private set; }

    /// <summary>Pixels by which the plate makes room for those of nearer characters.</summary>
    internal float Lift { get; set; }

    internal bool IsInfoShown { get; private set; }

    internal bool IsSpeaking { get; private set; }

    /// <summary>Where the plate stands when nobody is in its way.</summary>
    internal float Foot => _place.Y;

    /// <summary>How far the plate has to go down for what the character says: 0, or less.</summary>
    internal float Headroom => MathF.Min(0, PlateScreen.HighestPixel - _speech.Y - _size.Y - Foot);

    internal float Bottom => Foot + Lift;

    internal float Top => Bottom + _size.Y;

    /// <summary>The upper edge of what the character says, or of the plate.</summary>
    internal float Peak => Top + _speech.Y;

    private float SpeechMiddle => PlateScreen.KeepInside(_place.X, _speech.X);

    internal bool Covers(IngameHudWidget other) => InfoArea.Covers(other.InfoArea) || other.IsSpeaking && InfoArea.Covers(other.SpeechArea);

    internal bool SpeaksOver(IngameHudWidget other) => other.Takes(SpeechArea);

    /// <summary>Something of the plate is seen there.</summary>
    internal bool Takes(in PlateArea area) => IsInfoShown && area.Covers(InfoArea) || IsSpeaking && area.Covers(SpeechArea);

    internal PlateArea InfoArea => new(_place.X, _size.X, Bottom, Top);

    internal PlateArea SpeechArea => new(SpeechMiddle, _speech.X, Top, Peak);

    /// <summary>Finds the head, and shows what is to be seen from so far away.</summary>
    internal void UpdateForTargetCharacter(in PlateScreen screen)
    {
        IsInfoShown = false;
        if (Owner.Live() is not { } owner || owner.GetActorObject() is not { } body) return;
        FollowHead(owner, body, screen);
        var isHelped = owner.Battle.IsDeathState && _showRecoveryGauge;
        if (isHelped) UpdateReviveGauge(owner);
        else UpdateHpGauge();

        var distance = body.PlayerDistance;
        Show(distance <= showNameplateDistance && (!owner.IsPlayer() || owner.IsMyPlayerCommander() || AreOthersNamed), distance);
        UpdateQuest(owner);
        if (_info == null) return;
        _clearness = Math.Clamp((showNameplateDistance - distance) / (showNameplateDistance * FadingShare), 0, 1);
        var size = ((Rect)_info.Transform).Size;
        _size = new Vector2(screen.ToPixels(size.X), screen.ToPixels(size.Y));
        IsInfoShown = _size.Y > 0 && _clearness > 0;
        IsSpeaking = _bubbleCtrl.Live() is { Owner.ActiveSelf: true };
        _speech = IsSpeaking ? new Vector2(screen.ToPixels(_bubbleCtrl!.Size.X), screen.ToPixels(_bubbleCtrl.Size.Y)) : Vector2.Zero;
        _place = new Vector2(PlateScreen.KeepInside(_pixel.X, _size.X), MathF.Min(_pixel.Y, PlateScreen.HighestPixel - _size.Y));
    }

    /// <summary>There is no room for the plate, which fades away until there is.</summary>
    internal void GiveWay() => IsInfoShown = false;

    /// <summary>There is no room for what the character says.</summary>
    internal void Hush() => IsSpeaking = false;

    /// <summary>Goes to its place once all know how much room they need.</summary>
    internal void Settle(in PlateScreen screen)
    {
        var step = MathF.Min(1, Clock.UnscaledDelta * SettlingSpeed);
        _shownLift += (Lift - _shownLift) * step;
        _room += ((IsInfoShown ? 1 : 0) - _room) * step;
        _hearing += ((IsSpeaking ? 1 : 0) - _hearing) * step;
        _info.Alpha = _clearness * _room;
        if (_speech.Y > 0) _bubbleCtrl!.Place(screen.ToUnits(MathF.Round(SpeechMiddle - _place.X)), _hearing);
        Transform.LocalPosition = new Vector3(screen.ToPage(_place + new Vector2(0, MathF.Round(_shownLift))), 0);
    }

    private static bool AreOthersNamed =>
        Global.EnvironmentSettingManager.GetGamePlay(EnvironmentSettingManager.GamePlay.OtherUserName) == 1;

    private void FollowHead(Commander owner, ActorObject body, in PlateScreen screen)
    {
        var foot = owner.TF.Position;
        var height = owner.Battle.IsDeathState ? 0 : body.NatePlateTransform.Live()?.Position.Y - foot.Y ?? 0;
        var nod = height - _height;
        _height += MathF.Abs(nod) > Nod ? nod : nod * MathF.Min(1, Clock.Delta * NoddingSpeed);
        var pixel = screen.PixelOf(foot + Vector3.UnitY * _height);
        widgetWorldPosZ = pixel.Z;
        if (MathF.Abs(pixel.X - _pixel.X) > Tremor) _pixel.X = MathF.Round(pixel.X);
        if (MathF.Abs(pixel.Y - _pixel.Y) > Tremor) _pixel.Y = MathF.Round(pixel.Y);
    }

    private void Show(bool inRange, float distance)
    {
        var isNamed = inRange && _showNames;
        characterNameText.Show(isNamed && _validName);
        characterSubNameText.Show(isNamed && _validSubName);
        characterTitleText.Show(isNamed && _validTitleName);
        characterNameSpacing.Show(isNamed && _validTitleName);
        characterTitleEffect01.Show(isNamed && _validTitleEffect);
        characterTitleEffect02.Show(isNamed && _validTitleEffect);
        characterNameObj.Show(isNamed && !_showCC && (_validName || _validSubName || _validTitleName));
        _guildInfo.Show(isNamed && _vaildGuildName && !_showCC);
        hpGauge.Show(inRange && _showHpGauge);
        _bubbleCtrl.Show(_showBubble && distance <= showBubbleDistance);
        actorCCViewer.Show(inRange && _showCC);
        npcIconRoot.Show(objNpcIcon && _imgQuest is not { Owner.ActiveSelf: true });
    }
}
