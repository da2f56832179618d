/*
 * Holds the ids of the contents explained so far and keeps them as JSON text in the device's
 * preferences. The object does not remember its key, so the caller has to pass the one it loaded
 * with whenever it marks or clears.
 */
using System.Text.Json;

namespace Game;

/// <summary>Which screens were explained to a character on this device.</summary>
public sealed class ContentsTutorialInfo
{
    public List<int> completeContentsIdList { get; init; } = [];

    /// <summary>What is damaged counts as nothing.</summary>
    public static ContentsTutorialInfo LoadData(string preferencesKey)
    {
        try
        {
            // No text, or JSON that reads as null, falls through to the fresh empty list below,
            // just as damaged text does.
            if (Preferences.GetString(preferencesKey) is { Length: > 0 } text && JsonSerializer.Deserialize(text, ContentsTutorialForm.Default.ContentsTutorialInfo) is { } info)
                return info;
        }
        catch (JsonException)
        {
            Log.Warning($"The preference {preferencesKey} is damaged.");
        }
        return new ContentsTutorialInfo();
    }

    public bool IsCompleted(int contentTableId) => completeContentsIdList.Contains(contentTableId);

    public void SetTutorialComplete(string preferencesKey, int contentTableId)
    {
        // Keeps ids unique and spares a write when nothing changed.
        if (IsCompleted(contentTableId)) return;
        completeContentsIdList.Add(contentTableId);
        Preferences.SetString(preferencesKey, JsonSerializer.Serialize(this, ContentsTutorialForm.Default.ContentsTutorialInfo));
    }

    public void Clear(string preferencesKey)
    {
        completeContentsIdList.Clear();
        Preferences.Delete(preferencesKey);
    }
}
