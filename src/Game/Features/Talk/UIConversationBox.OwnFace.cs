using DB;

namespace Game;

// The face of the player's own character, which no picture shows beforehand.
public sealed partial class UIConversationBox
{
    /// <summary>Far from every place, so that nobody else comes into the picture.</summary>
    private static readonly System.Numerics.Vector3 s_studio = new(0, -500, 0);

    [Authored] private PortraitRig? _portraitRig;

    private PortraitRig? _rig;

    /// <summary>As the character looks now; none until it is drawn.</summary>
    public Sprite? OwnFace { get; private set; }

    private void DrawOwnFace()
    {
        if (_portraitRig == null || _rig) return;
        _rig = _portraitRig.Copy();
        _rig.Transform.Position = s_studio;
        var own = RecordHost.Player;
        _rig.Draw(new CharacterAppearanceInfo(own.class_type, own.equipment, own.costume_equipment, own.customizing), picture =>
        {
            if (this) OwnFace = new Sprite(picture);
            else EngineObject.Destroy(picture);
        });
    }

    private void ForgetOwnFace()
    {
        if (_rig) EngineObject.Destroy(_rig.Owner);
        if (OwnFace.Live() is { } face) EngineObject.Destroy(face.Texture);
        (_rig, OwnFace) = (null, null);
    }
}
