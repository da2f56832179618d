namespace Game;

/// <summary>Fits the particles of Korean texts.</summary>
public static class ConvertJosa
{
    private static readonly Josa _josa = new();

    public static string Replace(string src) => _josa.Replace(src);
}
