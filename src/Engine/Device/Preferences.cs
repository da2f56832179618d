namespace Engine;

/// <summary>
/// The player's small settings by name, kept from run to run. Reading an absent one, or one of another kind, gives the default.
/// </summary>
public static class Preferences
{
    private static PreferenceFile s_file = new("");

    public static int GetInt(string key, int absent = 0) => s_file.Values.Ints.GetValueOrDefault(key, absent);

    public static float GetFloat(string key, float absent = 0) => s_file.Values.Floats.GetValueOrDefault(key, absent);

    public static string GetString(string key, string absent = "") => s_file.Values.Texts.GetValueOrDefault(key, absent);

    public static void SetInt(string key, int value)
    {
        Delete(key);
        s_file.Values.Ints[key] = value;
    }

    public static void SetFloat(string key, float value)
    {
        Delete(key);
        s_file.Values.Floats[key] = value;
    }

    public static void SetString(string key, string value)
    {
        Delete(key);
        s_file.Values.Texts[key] = value;
    }

    public static bool Has(string key) =>
        s_file.Values.Ints.ContainsKey(key) || s_file.Values.Floats.ContainsKey(key) || s_file.Values.Texts.ContainsKey(key);

    public static void Delete(string key)
    {
        s_file.Changed = true;
        s_file.Values.Ints.Remove(key);
        s_file.Values.Floats.Remove(key);
        s_file.Values.Texts.Remove(key);
    }

    /// <summary>Has everything written at the end of this frame, however often it is called. Quitting writes too.</summary>
    public static void Flush() => s_file.FlushRequested = true;

    internal static void Open(string dataFolder) => s_file = new PreferenceFile(dataFolder);

    internal static void EndFrame()
    {
        if (s_file.FlushRequested) s_file.Write();
    }

    internal static void Close() => s_file.Write();
}
