namespace Game;

/// <summary>A plain list of widgets' templates, without the keys that <see cref="WidgetAssets"/> has.</summary>
public sealed partial class WidgetDataTable : DataAsset
{
    public UIWidgetData[] WidgetData = [];
}
