namespace Engine.UI;

/// <summary>A component that tells how much room its object wants.</summary>
public interface ILayoutWish
{
    /// <param name="axis">0 for the width, 1 for the height, which may depend on the width that was given.</param>
    Wish GetWish(int axis);
}
