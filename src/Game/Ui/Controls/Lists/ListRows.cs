using Engine.UI;

namespace Game;

/// <summary>Long lists of one kind of rows: only those in sight exist.</summary>
internal static class ListRows
{
    /// <summary>
    /// Shows so many rows, each a copy of the list's first template, and has those in sight filled. The function of the first call is
    /// kept, so let it read a field: <c>list.Show&lt;Row&gt;(_things.Count, (row, index) => row.Fill(_things[index]));</c>
    /// </summary>
    public static void Show<T>(this ListView list, int count, Action<T, int> fill, bool fromTop = false) where T : Component
    {
        if (list.IsInitialised)
        {
            list.SetCount(count, fromTop);
            return;
        }
        var template = list.Templates[0].Name;
        list.Init(count, (view, index) =>
        {
            var item = view.NewItem(template)!;
            fill(item.GetComponent<T>()!, index);
            return item;
        });
    }
}
