namespace Service;

/// <summary>What is left of an address after the path of its handler, its query and the address of this server.</summary>
internal sealed record WebRequest(string Rest, IReadOnlyDictionary<string, string> Query, string Server);
