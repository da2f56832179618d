namespace Game;

public sealed partial class UIMinimap
{
    /// <summary>How a map shows one type of icon.</summary>
    [Authored]
    public partial class IconInfo
    {
        public IconType _type = IconType.None;

        /// <summary>False leaves out what moves; icons of fixed places are still shown.</summary>
        public bool _showIcon = true;

        public UIMinimapIcon _iconPrefab = null!;
    }
}
