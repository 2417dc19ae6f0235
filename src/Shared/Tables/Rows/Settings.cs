/// <summary>A named tunable constant; read it through <see cref="ZovGame.Con"/>.</summary>
public sealed class ConfigData : Row<string, ConfigData>
{
    public string ConfigID;
    public Xint Int;
    public Xfloat Float;
    public long Long;
    public string String;
}

/// <summary>A numbered tunable constant.</summary>
public sealed class Parameter : Row<int, Parameter>
{
    public int Index;
    public string Explain;
    public Xint Data;
}

/// <summary>A formula that other tables name by its id.</summary>
public sealed class MathFormulaData : Row<int, MathFormulaData>
{
    public int ID;
    public string Formula;
}

/// <summary>An extra row of the table Data: its row Key with the field Name set to Value.</summary>
public sealed class ModifyExcelData : Row<int, ModifyExcelData>
{
    public int ID;
    public string Data;
    public Xint Key;
    public string Name0;
    public Xint ArrayIndex0;
    public string Value0, Name1;
    public Xint ArrayIndex1;
    public string Value1, Name2;
    public Xint ArrayIndex2;
    public string Value2, Name3;
    public Xint ArrayIndex3;
    public string Value3, Name;
    public Xint ArrayIndex;
    public string Value;
}
