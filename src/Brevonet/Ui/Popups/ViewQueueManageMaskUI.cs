/*
 * The mask that ViewQueneManager opens before each pop-up and closes when none is left.
 */
namespace Brevonet;

public sealed class ViewQueueManageMaskUI : BaseUI;
