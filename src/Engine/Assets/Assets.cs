namespace Engine;

/// <summary>The built-in store: typed loads by extensionless path; what is missing answers null.</summary>
public static class Assets
{
    public static T? Load<T>(string path) where T : class => null;
}
