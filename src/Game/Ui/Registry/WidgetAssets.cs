namespace Game;

/// <summary>The list of all widgets. The content compiler writes it from the widgets' classes and the templates named after them.</summary>
public sealed partial class WidgetAssets : Component
{
    public List<WidgetAsset> WidgetAssetList = [];

    public Dictionary<string, UIWidgetData> WidgetDatas { get; private set; } = [];

    /// <summary>Makes the list searchable; a class that stands in it twice is a mistake.</summary>
    public void Init() => WidgetDatas = WidgetAssetList.ToDictionary(asset => asset.key, asset => asset.widget);

    public void InitBuild(List<WidgetAsset> list) => WidgetAssetList = list;
}
