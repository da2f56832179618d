using System.Text.Json;
using System.Text.Json.Nodes;
using DB;

namespace Game;

/// <summary>
/// A small notice that something new waits for the player. What was noticed already is remembered by its numbers, for each character
/// class apart.
/// </summary>
public abstract class BaseNotificationSchedule
{
    private const string propertyName = "id";

    public string KEY => GetKey();

    public string Message => GetMessage();

    public string WidgetPath => GetWidgetPath();

    /// <summary>The notice to show now, else nothing.</summary>
    public virtual string GetNotification()
    {
        if (!Initialize()) return "";
        var noticed = LoadData();
        var isNew = CheckNotify(noticed);
        ShowWidget(noticed);
        return isNew ? GetMessage() : "";
    }

    public abstract string GetKey();

    public abstract string GetMessage();

    public abstract string GetWidgetPath();

    public virtual bool CheckNotify(List<int> checkList) => false;

    public virtual bool ShowWidget(List<int> checkList) => false;

    /// <summary>Prepares the stored list; false for a schedule without a key.</summary>
    public bool Initialize()
    {
        if (string.IsNullOrEmpty(GetKey())) return false;
        if (!Preferences.Has(ResultKey(GetKey()))) ClearData();
        return true;
    }

    /// <summary>Under which name the current character's class keeps the list.</summary>
    public string ResultKey(string key) => $"{key}_{RecordHost.Player.class_type}";

    public List<int> LoadData()
    {
        var noticed = new List<int>();
        foreach (var entry in ParseList(Preferences.GetString(ResultKey(GetKey()))))
            if (entry is JsonObject known && known[propertyName] is JsonValue value && value.TryGetValue(out int id)) noticed.Add(id);
        return noticed;
    }

    public void SaveData(List<int> idlist) =>
        Store(idlist.Count == 0 ? "" : JsonSerializer.Serialize(idlist.Select(id => new Dictionary<string, int> { [propertyName] = id })));

    public void ClearData() => Store("");

    public void OnShowWidget(object widget) { }

    private static JsonArray ParseList(string text)
    {
        try
        {
            return text.Length == 0 ? [] : JsonNode.Parse(text) as JsonArray ?? [];
        }
        catch (JsonException)
        {
            Log.Warning("The list of noticed news is damaged; all of it counts as new.");
            return [];
        }
    }

    private void Store(string text)
    {
        Preferences.SetString(ResultKey(GetKey()), text);
        Preferences.Flush();
    }
}
