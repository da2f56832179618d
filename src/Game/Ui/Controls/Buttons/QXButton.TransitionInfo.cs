using Engine.UI;

namespace Game;

public partial class QXButton
{
    /// <summary>One visual of a button and how it shows the button's state.</summary>
    [Authored]
    public sealed partial class TransitionInfo
    {
        public TransitionType _transitionType;

        /// <summary>What is tinted, or shows another sprite.</summary>
        public Graphic? _targetGraphic;
        public ControlColors _colors = new();
        public ControlSprites _spriteState = new();
        public ActivateState _activateState = new();

        public void Show(ControlState state, bool instant)
        {
            if (_transitionType == TransitionType.ActivateObject) _activateState.Show(state);
            else if (_targetGraphic == null) return;
            else if (_transitionType == TransitionType.ColorTint) _targetGraphic.CrossFade(_colors.For(state), instant ? 0 : _colors.FadeTime);
            else if (_targetGraphic is Image image) image.OverrideSprite = _spriteState.For(state);
        }
    }
}
