namespace TBL.Ranking;

[TableFile(typeof(Ranking), typeof(BaseValue), typeof(RankingLobby))]
public sealed partial class Loader;
