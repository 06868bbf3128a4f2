/*
 * Holds one row of settings, which ProcessConst finds by its id and ProcessControl and AB_Model
 * read.
 */
using Brevonet;

namespace Ternalis;

// Settings that differ between A/B groups.
public sealed class ChannelProcedureConfig : BaseConfig
{
    public int id;
    public int LevelconfigMode;
    public int rangePointMode;
    public int levelInsertAdMode;
    public int StartBlockMode;
    public int CollectionMode;
    public int CountRestrict;
    public int OverLineIsEnd;
    public int IsHaveStartTool;
    public int CoinType;
    /// <summary>
    /// AB_Model takes this and whitemagnet as on only at 2, not at 1.
    /// </summary>
    public int whitegive;
    public int whitemagnet;
    public int reverseLittleShop;

    public override object UniqueID => id;
}
