using System.Security.Cryptography;

namespace Service;

/// <summary>The passwords that the account service gave out and that the router takes.</summary>
internal sealed class SignIns
{
    private const int PasswordBytes = 16;

    private static readonly TimeSpan s_lifetime = TimeSpan.FromMinutes(10);

    private readonly Dictionary<string, (Account Account, DateTime End)> _open = [];

    /// <summary>A password for the account. A router's answer may get lost, so it can be used again until it ends.</summary>
    public string Open(Account account)
    {
        foreach (var (old, _) in _open.Where(entry => entry.Value.Account == account || entry.Value.End < DateTime.UtcNow).ToArray()) _open.Remove(old);
        var password = Convert.ToHexString(RandomNumberGenerator.GetBytes(PasswordBytes));
        _open[password] = (account, DateTime.UtcNow + s_lifetime);
        return password;
    }

    public Account? Find(string? password) =>
        password != null && _open.TryGetValue(password, out var entry) && entry.End >= DateTime.UtcNow ? entry.Account : null;
}
