/*
 * The first SetGuardian copies the stage, points its camera at a new picture and connects
 * dragging; later calls load another guardian onto the same copy. The copy is shown and hidden
 * along with this component, and destroyed with it.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Shows a kind of guardian in a screen, on a stage of its own; dragging turns it.</summary>
public sealed partial class GuardianView : UIComponent
{
    [Authored] private UIGuardianPreviewScene _stage = null!;
    [Authored] private RawImage _picture = null!;
    [Authored] private UIDragComponent? _drag;
    private UIGuardianPreviewScene? _shown;

    public void SetGuardian(int id, Vector3 offset)
    {
        if (_shown == null)
        {
            _shown = _stage.Copy();
            _shown.SetBackGroundVisible(false);
            // Brings the layout up to date before the picture is made from it.
            Canvas.UpdateAll();
            _shown.Camera.Target = _picture.NewPicture();
            if (_drag) _drag.onDraged = _shown.OnDragEvent;
        }
        _shown.LoadGuardian(id, offset, level: 1, passiveLevels: null);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _shown.Show(true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _shown.Show(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (_shown)
        {
            _shown.ReleaseAll();
            EngineObject.Destroy(_shown.Owner);
        }
        // The texture was made for this view by NewPicture, so it is destroyed here too.
        if (_picture && _picture.Texture is { } picture) EngineObject.Destroy(picture);
    }
}
