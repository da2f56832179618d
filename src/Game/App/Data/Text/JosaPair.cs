namespace Game;

/// <summary>Both forms of a Korean particle.</summary>
/// <param name="josa1">After a syllable that ends in a consonant.</param>
/// <param name="josa2">After any other.</param>
public readonly record struct JosaPair(string josa1, string josa2);
