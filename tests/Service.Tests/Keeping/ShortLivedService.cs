namespace Service.Tests;

/// <summary>A service that is killed again and again under its players. What it keeps is looked at in between.</summary>
internal sealed class ShortLivedService
{
    private const int Players = 20, GoldAtStart = 100;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    /// <summary>The characters of which a client was told that they are made.</summary>
    private readonly HashSet<CharacterUid> _promised = [];

    /// <summary>The letters of which a client was told that it has taken what lay in them.</summary>
    private readonly HashSet<MailUid> _taken = [];

    private int _answers;

    public async Task Run(int kills)
    {
        for (var kill = 0; kill < kills; kill++)
        {
            using (var service = await Task.Run(() => new ServiceProcess(_data)))
            {
                var players = Enumerable.Range(0, Players).Select(number => Play(service, number, kill)).ToArray();
                var enough = _answers + Random.Shared.Next(2 * Players, 10 * Players);
                await Until.True(() => _answers > enough);
                service.Kill();
                await Task.WhenAll(players);
            }
            await Check();
        }
        Assert.True(_taken.Count > kills, "The players did too little.");
        Directory.Delete(_data, recursive: true);
    }

    /// <summary>Makes a character, sends money to the others and takes theirs, until the connection is lost.</summary>
    private async Task Play(ServiceProcess service, int number, int round)
    {
        try
        {
            using var client = await TestClient.SignIn(service, $"player{number}");
            var character = await Make(client, $"P{number}R0");
            if (round > 0)
            {
                using var newcomer = await TestClient.SignIn(service, $"player{number}, {round}");
                await Make(newcomer, $"P{number}R{round}");
            }
            await client.Lobby.SelectCharacterAsync(character, 11, "");
            await client.Enter(SmallWorld.Town);
            while (true)
            {
                await client.Field.SendMailCost($"P{Random.Shared.Next(Players)}R0", "", "", eCostType.Gold, Random.Shared.Next(1, 9));
                var mails = (await client.Field.RefreshMailList()).outMailTables.mail_list.Take(3).Select(mail => mail.mail_uid).ToArray();
                if ((await client.Field.MailRewardList(mails)).ret__ == eSERVER_ERROR.SUCCESS) _taken.UnionWith(mails);
                _answers += 3;
            }
        }
        catch (Exception exception) when (exception is not Xunit.Sdk.XunitException)
        {
            // The service was killed.
        }
    }

    /// <summary>The only character of an account, made now if it has none.</summary>
    private async Task<CharacterUid> Make(TestClient client, string name)
    {
        if ((await client.Lobby.GetCharacterListAsync()).out_character_list.characterList is [var known, ..]) return known.character_uid;
        var made = await client.Lobby.CreateCharacter(eCharacterClassType.Varnoth, name, new DB.game.t_customizing());
        if (made.ret__ == eSERVER_ERROR.SUCCESS) _promised.Add(made.out_character_uid);
        return made.out_character_uid;
    }

    private async Task Check()
    {
        await using var store = Store.Open(_data)!;
        var characters = new Accounts(store).Characters;
        var mails = characters.SelectMany(character => character.Mails.mail_list).ToList();
        Assert.Equal(GoldAtStart * characters.Count, characters.Sum(character => character.Tables.GetCostType(eCostType.Gold)) + mails.Sum(mail => mail.count[0]));
        Assert.Subset(characters.Select(character => character.Uid).ToHashSet(), _promised);

        Assert.DoesNotContain(mails, mail => _taken.Contains(mail.mail_uid));
        var numbers = mails.Select(mail => mail.mail_uid.Value).Concat(characters.Select(character => character.Uid.Value))
            .Concat(characters.SelectMany(character => character.Tables.equipment).Select(item => item.item_uid.Value))
            .Concat(characters.SelectMany(character => character.Tables.consume_inventory).Select(item => item.item_uid.Value)).ToList();
        Assert.Equal(numbers.Count, numbers.Distinct().Count());
    }
}
