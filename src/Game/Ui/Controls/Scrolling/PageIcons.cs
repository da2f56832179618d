/*
 * Marks the page in sight by swapping two sprites. Init collects the Image of each child and gives
 * it the unselected sprite; Select then touches just the icon left and the one reached. If a
 * sprite is missing or the child count differs from the page count, the list stays empty and
 * Select does nothing.
 */
using Engine.UI;

namespace Game;

/// <summary>The icons below a paged view, of which one stands for the page in sight.</summary>
internal sealed class PageIcons
{
    private readonly List<Image?> _images = [];
    private Sprite? _unselected;
    private Sprite? _selected;
    private int _shown;

    public void Init(Transform? parent, int pageCount, Sprite? unselected, Sprite? selected)
    {
        _images.Clear();
        (_unselected, _selected, _shown) = (unselected, selected, -1);
        if (unselected == null || selected == null) return;
        if (parent == null || parent.ChildCount != pageCount)
        {
            Log.Warning("Different count of pages and selection icons - will not show page selection");
            return;
        }
        for (var i = 0; i < pageCount; i++)
        {
            // A child without an Image is kept as null, so that index i still means page i.
            _images.Add(parent.GetChild(i).GetComponent<Image>());
            if (_images[i] == null) Log.Warning($"Page selection icon at position {i} is missing Image component");
            Show(i, unselected);
        }
    }

    public void Select(int page)
    {
        if (page == _shown || _images.Count == 0) return;
        // _shown is -1 until the first Select after Init, when no icon has to be set back.
        if (_shown >= 0) Show(_shown, _unselected);
        Show(page, _selected);
        _shown = page;
    }

    private void Show(int page, Sprite? sprite)
    {
        if (_images[page] is not { } image) return;
        image.Sprite = sprite;
        image.SetNativeSize();
    }
}
