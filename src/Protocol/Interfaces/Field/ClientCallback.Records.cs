/*
 * Declares the pushes that tell a client of changed records, rewards, chat and a full inventory.
 * They are OneWay and return void, so the sender gets no sign that a client took the change over.
 * Rewards travel as RewardInfo, which is an input here even where the parameter's name begins with
 * out.
 */
using DB.game;
using DB.game.pc.shared;
using OutGame;

namespace MultiGame;

/// <summary>Changed records, rewards and messages.</summary>
partial interface ClientCallback
{
    /// <summary>Changed rows of the character in play.</summary>
    [OneWay] void UpdatePCTables(PCTables tables);

    /// <summary>Changed rows that the characters of the account share.</summary>
    [Waiting("The lobby tells it wherever the player is.")]
    [OneWay] void UpdatePCSharedTables(PCSharedTables tables);

    [OneWay] void OnDropReward(int monster_id, NetworkSceneId network_scene_id, RewardInfo out_reward_info);
    /// <summary>
    /// Tells of somebody else's reward and brings the name along, so a client can show it without
    /// looking up the attacker.
    /// </summary>
    [OneWay]
    void OnMonsterDropRewardBroadCast(NetworkSceneId attackerNetworkSceneId, string characterName, int monsterId,
        NetworkSceneId targetNetworkSceneId, RewardInfo outRewardInfo);
    [OneWay] void OnQuestCompleted(int quest_id, RewardInfo out_reward_info);
    [Waiting("New letters tell it.")]
    [OneWay] void MailRewardNotify(eRewardReasonType[]? mailRewards);
    [OneWay] void OnMaxInventoryFullNoGainItem();
    [Waiting("Nothing costs real money.")]
    [OneWay] void OnPaymentCompleted(string order_id, string product_id);

    /// <summary>
    /// Name, class and level of the speaker come with each line, so it can be shown even if the
    /// speaker is not in the scene.
    /// </summary>
    [OneWay]
    void OnChat(eChatType chatType, ChannelUid channel_id, CharacterUid character_uid, string name, eCharacterClassType classType,
        short character_level, string msg);
    [Waiting("Who rolls says in the chat what the die shows.", For = "Game")]
    [OneWay] void OnRandomDice(CharacterUid character_uid, string name, byte diceValue);
}
