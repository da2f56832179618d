using Engine.UI;

namespace Game;

public partial class QXButton
{
    /// <summary>An object for each state, of which one shows.</summary>
    [Authored]
    public sealed partial class ActivateState
    {
        public SceneObject? _normal;
        public SceneObject _highlighted = null!;
        public SceneObject _pressed = null!;
        public SceneObject? _disabled;

        /// <summary>Switches the state's object off and on again, so that what plays on it begins anew.</summary>
        public void Show(ControlState state)
        {
            var shown = For(state);
            Hide(_normal, shown);
            Hide(_highlighted, shown);
            Hide(_pressed, shown);
            Hide(_disabled, shown);
            Utility.ResetActiveSelf(shown, true);
        }

        private static void Hide(SceneObject? other, SceneObject? shown)
        {
            if (other != shown) other.Show(false);
        }

        private SceneObject? For(ControlState state) => state switch
        {
            ControlState.Highlighted => _highlighted,
            ControlState.Pressed => _pressed,
            ControlState.Disabled => _disabled,
            _ => _normal,
        };
    }
}
