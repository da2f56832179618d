using System.Text.Json;

namespace Game;

/// <summary>What the service says of one version of the client: whether it may play, and where everything else is.</summary>
public sealed class ClientInfo(JsonElement json)
{
    public string? version { get; } = json.Text(nameof(version));

    public string? os { get; } = json.Text(nameof(os));

    public string? bundle_identifier { get; } = json.Text(nameof(bundle_identifier));

    /// <summary>The names of the languages that it is for; empty for all.</summary>
    public string language { get; } = json.Text(nameof(language)) ?? "";

    public string? resource_bundle_url { get; } = json.Text(nameof(resource_bundle_url));

    public int resource_bundle_version { get; } = json.Number(nameof(resource_bundle_version));

    public string? table_bundle_url { get; } = json.Text(nameof(table_bundle_url));

    public int table_bundle_version { get; } = json.Number(nameof(table_bundle_version));

    /// <summary>Signs developers in by their id alone; empty where nobody shall.</summary>
    public string? login_url { get; } = json.Text(nameof(login_url));

    public string? auth_url { get; } = json.Text(nameof(auth_url));

    public string? character_list_url { get; } = json.Text(nameof(character_list_url));

    public string? account_signout_url { get; } = json.Text(nameof(account_signout_url));

    public string? account_signout_cancel_url { get; } = json.Text(nameof(account_signout_cancel_url));

    public string? package_download_url { get; } = json.Text(nameof(package_download_url));

    public string? region_list_url { get; } = json.Text(nameof(region_list_url));

    public string? survey_url { get; } = json.Text(nameof(survey_url));

    public string? terms_url { get; } = json.Text(nameof(terms_url));

    public string? privacy_policy_url { get; } = json.Text(nameof(privacy_policy_url));

    public string? help_url { get; } = json.Text(nameof(help_url));

    public string? support_url { get; } = json.Text(nameof(support_url));

    /// <summary>The players' community.</summary>
    public string? sns_url { get; } = json.Text(nameof(sns_url));

    public bool enable_coupon_menu { get; } = json.Flag(nameof(enable_coupon_menu));

    public bool is_maintenance { get; } = json.Flag(nameof(is_maintenance));

    public string? maintenance_url { get; } = json.Text(nameof(maintenance_url));

    public string? white_ip_check_url { get; } = json.Text(nameof(white_ip_check_url));
}
