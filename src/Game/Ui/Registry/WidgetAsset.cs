/*
 * Pairs a class name with its template's data; WidgetAssets builds its dictionary from these.
 */
namespace Game;

[Authored]
public partial class WidgetAsset
{
    /// <summary>The widget's class.</summary>
    public string key = "";
    public UIWidgetData widget = new();
}
