using DB;
using Engine.UI;

namespace Game;

// Each conversation draws the player's own face anew, and shows the last one until that is done.
public sealed partial class UIConversationBox
{
    /// <summary>Far from every place, so that nobody else comes into the picture.</summary>
    private static readonly System.Numerics.Vector3 s_studio = new(0, -500, 0);

    [Authored] private PortraitRig? _portraitRig;

    private PortraitRig? _rig;

    /// <summary>Where the character's face is shown.</summary>
    private Image? _ownImage;

    private void DrawOwnFace()
    {
        if (_portraitRig == null || _rig) return;
        _rig = _portraitRig.Copy();
        _rig.Transform.Position = s_studio;
        var own = RecordHost.Player;
        _rig.Draw(new CharacterAppearanceInfo(own.class_type, own.equipment, own.costume_equipment, own.customizing), picture =>
        {
            var face = InPlay.Of<OwnFace>();
            face.Take(picture);
            if (_ownImage) _ownImage.Sprite = face.Picture;
        });
    }

    private void LeaveStudio()
    {
        if (_rig) EngineObject.Destroy(_rig.Owner);
        _rig = null;
    }
}
